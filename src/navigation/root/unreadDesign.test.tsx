import { fireEvent, screen } from '@testing-library/react-native';
import { CartScreen } from '@/screens/cart/CartScreen';
import { ProductDetailScreen } from '@/screens/productDetail/ProductDetailScreen';
import { useAppDesignStore } from '@/stores/appDesign';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { hosts } from '../../../demo/hosts';

const demo = useDemoShop();

test.each([
  ['cart', CartScreen, {}, 'Your basket is light'],
  ['product', ProductDetailScreen, { productId: 'linen-notebook' }, 'Linen Notebook'],
])(
  'a %s whose design could not be read says so, and comes when people try again',
  async (_case, Screen, params, content) => {
    useShopPreviewStore.setState({ shopPreview: { shopDomain: hosts.shop } as never });
    useAppDesignStore.getState().resetAppDesign();
    demo.rule({ path: 'app-design/screens', lost: true });
    await openScreen(Screen, params);
    const retry = await screen.findByText('Try again');
    expect(screen.getByText('This page could not be opened')).toBeVisible();

    demo.reset();
    fireEvent.press(retry);
    expect((await screen.findAllByText(content))[0]).toBeVisible();
  },
);
