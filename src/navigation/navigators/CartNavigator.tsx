import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { DrawerButton } from '@/components/header/DrawerButton';
import { Header } from '@/components/header/Header';
import { HeaderBackButton } from '@/components/header/HeaderBackButton';
import { useIsBottomTab } from '@/components/header/useIsBottomTab';
import { CartScreen } from '@/screens/cart/CartScreen';
import { ScreenFrame } from './ScreenFrame';

const TITLE = 'cart_checkout:pagename';
const Stack = createNativeStackNavigator();

function CartHeader() {
  const isTab = useIsBottomTab() > 0;
  return (
    <Header
      title={TITLE}
      boxShadow={!isTab}
      headerLeft={isTab ? <DrawerButton /> : <HeaderBackButton />}
    />
  );
}

const frame = ({ children }: { children: ReactElement }) => (
  <ScreenFrame title={TITLE} headerDefault={<CartHeader />}>
    {children}
  </ScreenFrame>
);

/** The cart and what opens out of it, in a tab of its own or above the tabs. */
export const CartNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen
      name="CartScreen"
      component={CartScreen}
      options={{ title: TITLE }}
      layout={frame}
    />
  </Stack.Navigator>
);
