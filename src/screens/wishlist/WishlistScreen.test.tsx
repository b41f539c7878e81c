import '@/navigation/root/ElementsList';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderAsync, screen } from '@testing-library/react-native';
import { ScreenProvider } from '@/components/core/engine/ScreenProvider';
import { queryClient } from '@/services/clients/queryClient';
import { useAppDesignStore, type DesignScreen, type ScreenType } from '@/stores/appDesign';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useWishlistStore } from '@/stores/wishlist';
import { WishlistScreen } from './WishlistScreen';

const design = (type: ScreenType, value: string): DesignScreen => ({
  id: 1,
  type,
  default: true,
  blocks: [{ id: 1, type: 'text', visibility: true, elements: { text: { settings: { value } } } }],
});

afterAll(() => queryClient.clear());

test.each([
  ['built in', [], [], 'Items added to your Wishlist will be saved here.'],
  ['designed for an empty one', [], [design('wishlist_empty', 'Go on!')], 'Go on!'],
  ['designed for one with products', [{ id: '1' }], [design('wishlist_empty', 'Go on!')], 'Yours'],
])('a wishlist shows what is %s', async (_case, wishlist, wishlist_empty, text) => {
  useShopPreviewStore.setState({ shopPreview: null }); // no shop, no requests
  useWishlistStore.setState({ wishlist });
  useAppDesignStore.setState({ wishlist: [design('wishlist', 'Yours')], wishlist_empty });
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <ScreenProvider>
        <WishlistScreen />
      </ScreenProvider>
    </QueryClientProvider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
