import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { useNavigationData } from '@/services/design/useNavigationData';

/** How far the phone's own bar reaches into this page from below: not at all where the shop's tabs lie over it. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  const hasTabs = useNavigationData().bottom_bar?.is_enabled;
  return useIsBottomTab() > 0 && hasTabs ? 0 : bottom;
}
