import { historyIcon } from '@/components/assets/icons';
import type { ElementProps } from '@/components/core/engine/registry';
import { useSearchProductStore } from '@/stores/searchProduct';
import { SearchItemList } from './SearchItemList';
import { useCollapse } from './useCollapse';

/** What the shopper searched for lately. */
export default function RecentSearch({ settings }: ElementProps) {
  const searchList = useSearchProductStore((state) => state.searchList);
  useCollapse(searchList.length === 0);
  return <SearchItemList data={searchList} icon={historyIcon} settings={settings} />;
}
