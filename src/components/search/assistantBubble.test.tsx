import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useAppDesignStore } from '@/stores/appDesign';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore, type ShopInfo } from '@/stores/shopInfo';
import { colors } from '@/theme/palette';
import { ChatConciergeButton } from './ChatConciergeButton';

afterAll(() => queryClient.clear());

test.each([
  ['can be seen in a dark shop with white buttons', '#FFFFFF', colors.black],
  ['have the colour of the buttons', '#8CC5B0', '#8CC5B0'],
])('the stars of the assistant’s bubble %s', (_case, button_background_color, color) => {
  useAppStore.setState({ deviceToken: 'phone' });
  useShopInfoStore.setState({
    shopInfo: { shop: { assistants: ['product_assistant'] } } as ShopInfo,
  });
  useAppDesignStore.getState().updateBranding({
    dark_mode: true,
    button_background_color,
    dark_color: { screen_background_color: '#111111' },
  });
  render(
    <QueryClientProvider client={queryClient}>
      <ChatConciergeButton type="widget" />
    </QueryClientProvider>,
  );
  const [stars] = screen.root.findAll(({ type }) => String(type) === 'RNSVGSvgView');
  expect(stars?.props.color).toBe(color);
});
