import { View } from 'react-native';
import { searchIcon } from '@/components/assets/firstIcons';
import { BlockHeading } from '@/components/core/blocks/blockHeading/BlockHeading';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { Separator } from '@/components/ui/Separator';
import { useParams } from '@/routing/useParams';
import { SearchItemList } from './SearchItemList';
import { useBlockSuggestions } from './useBlockSuggestions';

/** Phrases that the typed text may become. */
export default function SearchSuggestions({ settings, elements }: ElementProps) {
  const { gapTitle, screenSettings } = useBlockData();
  const { searchText } = useParams('SearchProductScreen');
  const { suggestions } = useBlockSuggestions();
  if (suggestions.length === 0) return null;
  return (
    <View style={{ gap: gapTitle }}>
      {elements?.title ? <BlockHeading elements={elements} /> : null}
      <SearchItemList
        data={suggestions}
        icon={searchIcon}
        removable={false}
        highlight={searchText}
        settings={settings}
      />
      {screenSettings?.show_divider_block ? <Separator marginTop={24} /> : null}
    </View>
  );
}
