import { render } from '@testing-library/react-native';
import { allowAdvertiserTracking } from '@/platform/analytics';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { RequestCustomerTracking } from './RequestCustomerTracking';

useDemoShop();
jest.mock('@/platform/analytics', () => ({ allowAdvertiserTracking: jest.fn() }));
jest.mock('expo-tracking-transparency', () => ({
  getTrackingPermissionsAsync: jest.fn(),
  requestTrackingPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));
const phone = jest.requireMock<Record<string, jest.Mock>>('expo-tracking-transparency');

test.each([
  ['is asked once, and their yes counts', true, 'undetermined', 1, [[true]]],
  ['who has refused since is not asked again, and their no counts', true, 'denied', 0, [[false]]],
  ['is left alone by a merchant without advertisements', false, 'undetermined', 0, []],
])('a shopper %s', async (_case, customer_tracking, status, asked, told) => {
  jest.clearAllMocks();
  useShopInfoStore.setState({ shopInfo: { shop: { customer_tracking } } as never });
  phone.getTrackingPermissionsAsync?.mockResolvedValue({ status, granted: false });
  render(<RequestCustomerTracking />);
  await new Promise(setImmediate);
  expect(phone.requestTrackingPermissionsAsync).toHaveBeenCalledTimes(asked);
  expect(jest.mocked(allowAdvertiserTracking).mock.calls).toEqual(told);
});
