import { useScreenContext } from '@/components/core/engine/ScreenProvider';
import { Header } from '@/components/header/Header';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';

/** Names what the screen shows, which its body knows: a campaign, the block that led here, or its usual title. */
export function CollectionHeader() {
  const [title] = useScreenContext((state) => state.largeTitle);
  const isTab = useIsBottomTab() > 0;
  return <Header title={title} boxShadow={!isTab} />;
}
