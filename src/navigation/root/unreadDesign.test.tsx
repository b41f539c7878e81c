import { fireEvent, screen } from '@testing-library/react-native';
import { CartScreen } from '@/screens/cart/CartScreen';
import { ProductDetailScreen } from '@/screens/productDetail/ProductDetailScreen';
import { getShopInfo } from '@/services/shop/shopInfoApi';
import { storeShopInfo } from '@/services/shop/useShopInfo';
import { useAppDesignStore, type DesignScreen } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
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

test('after an update a product opens before its new design is there; earlier versions have stored null in the old one', async () => {
  useShopPreviewStore.setState({ shopPreview: { shopDomain: hosts.shop } as never });
  demo.rule({ path: 'app-design/screens', silent: true });
  const blocks = ['product_header', 'product_info'].map((type) => ({
    type,
    visibility: true,
    settings: null,
    elements: { [type]: { settings: null, elements: null } },
  }));
  const page = { id: 1, type: 'product_detail', default: true, settings: null, blocks };
  useAppDesignStore.setState({ product_detail: [page as unknown as DesignScreen] });
  useAppStore.setState({ previousVersion: '0.9.0' });
  storeShopInfo(await getShopInfo({ shopifyDomain: hosts.shop }));
  await openScreen(ProductDetailScreen, { productId: 'linen-notebook' });
  expect(await screen.findByText('Linen Notebook')).toBeVisible();
});
