import { createHash } from 'node:crypto';
import { waitFor } from '@testing-library/react-native';
import { CONFIG } from '@/config/config';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../demo/hosts';
import { AM_EVENT_PREVIEW, trackingAmplitudePreview } from './previewAnalytics';

jest.mock('@/platform/analytics', () => jest.requireActual('@/platform/analytics/index.web'));
const demo = useDemoShop();
const sent = () => demo.requests({ host: hosts.analytics }).flatMap(({ body }) => body ?? []);

test('Quenlo hears of merchants under a digest of their e-mail, and nothing of a merchant’s own app', async () => {
  useShopPreviewStore.setState({ shopPreview: { shopDomain: 'one.test' } as never });
  await trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_SETTING_VIEW);

  CONFIG.SHOPIFY_DOMAIN = '';
  await trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_SETTING_VIEW);
  const other = { store_domain: 'two.test', email: 'ada@quenlo.test' };
  await trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_DELETE_APP, other);
  await waitFor(() => expect(sent()).toHaveLength(4));
  expect(sent()).toEqual([
    { id: createHash('md5').update('hello@linden-loft.test').digest('hex') },
    { event: 'KRV - Setting - View Page', properties: { store_domain: 'one.test' } },
    { id: createHash('md5').update('ada@quenlo.test').digest('hex') },
    { event: 'KRV - Delete App', properties: other },
  ]);
});

test('on their own side merchants are known by the shop that they work on', async () => {
  CONFIG.SHOPIFY_DOMAIN = '';
  const { setShopAdminPreview, setShopDetail } = useShopAdminStore.getState();
  setShopAdminPreview({ shopDomain: 'own.test', themeId: null, mode: 'preview' });
  setShopDetail('own.test', { email: 'owner@own.test' });
  useShopPreviewStore.setState({ shopPreview: null });
  await trackingAmplitudePreview(AM_EVENT_PREVIEW.EV_BRANDING_VIEW);
  await waitFor(() => expect(sent()).toHaveLength(2));
  expect(sent()).toEqual([
    { id: createHash('md5').update('owner@own.test').digest('hex') },
    { event: 'KRV - Branding - View Page', properties: { store_domain: 'own.test' } },
  ]);
});
