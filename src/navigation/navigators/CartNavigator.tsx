import { DrawerButton } from '@/components/header/DrawerButton';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { CartScreen } from '@/screens/cart/CartScreen';
import { InnerStack } from './InnerStack';

function CartHeader({ title }: { title?: string }) {
  const isTab = useIsBottomTab() > 0;
  return (
    <Header
      title={title}
      boxShadow={!isTab}
      headerLeft={isTab ? <DrawerButton /> : <HeaderBackButton canGoBack />}
    />
  );
}

const screens = { CartScreen: { Screen: CartScreen } };

/** The cart and what opens out of it, in a tab of its own or above the tabs. */
export const CartNavigator = () => <InnerStack screens={screens} DefaultHeader={CartHeader} />;
