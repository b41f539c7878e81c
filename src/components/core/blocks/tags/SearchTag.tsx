import { useMemo } from 'react';
import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { openList } from '@/routing/openList';
import { TagList } from './TagList';

const isWord = (word: unknown): word is string => typeof word === 'string' && word.trim() !== '';
// The shop's goods are searched for as the merchant wrote it, whatever language the tag is read in.
const search = (searchText: string) => openList({ searchText });

/** Words that the merchant proposes to search for. */
export default function SearchTag({ settings = {} }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const { keywords } = settings;
  const words = useMemo(() => (Array.isArray(keywords) ? keywords.filter(isWord) : []), [keywords]);
  useHideEmpty(words.length === 0);
  return (
    <TagList
      data={words}
      settings={settings}
      onPress={search}
      paddingHorizontal={paddingHorizontalBlock}
    />
  );
}
