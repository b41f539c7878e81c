import { screen } from '@testing-library/react-native';
import { useShopPreviewStore, type PreviewShop } from '@/stores/shopPreview';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { ListAppPreviewScreen } from './ListAppPreviewScreen';

useDemoShop({ started: false });

test('who switches shops sees which of two is meant where their names look the same', async () => {
  const list = [
    ['Maison Lumière Paris – France', 'lumiere.fr'],
    ['Maison Lumière Paris – Deutschland', 'lumiere.de'],
    ['My Store', ''],
    ['My Store', 'store-2.test'],
    ['Moss & Fern', 'moss-fern.test'],
  ];
  const previewList = list.map(([shopName, shopURL], index): PreviewShop => ({
    shopDomain: `${index}.myshopify.com`,
    shopName,
    shopURL,
    themeId: null,
    mode: 'preview',
  }));
  useShopPreviewStore.setState({ previewList });
  await openScreen(ListAppPreviewScreen);
  const addresses = screen.getAllByText(/\.(fr|de|test|com)$/).map(({ children }) => children[0]);
  expect(addresses).toEqual(['lumiere.fr', 'lumiere.de', '2.myshopify.com', 'store-2.test']);
});
