import './modals';
import { screen, waitFor } from '@testing-library/react-native';
import { translator } from '@/i18n/translator';
import { switchQueries } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore } from '@/stores/shopInfo';
import { useDemoShop } from '@/testing/demoShop';
import { startGate } from '@/testing/startGate';
import { hosts } from '../../../demo/hosts';

const demo = useDemoShop({ started: false });

test.each([
  [
    'what the last start asked for comes beside the shop’s record',
    { locale: 'en', chosen: null },
    'Add to cart',
    ['en'],
  ],
  [
    'a shop that speaks another language by now is asked anew',
    { locale: 'de', chosen: null },
    'In den Korb',
    ['en', 'de'],
  ],
  [
    'a language that somebody has chosen is asked for at once',
    { locale: 'en', chosen: 'de' },
    'In den Korb',
    ['de'],
  ],
])('%s', async (_case, { locale, chosen }, text, languages) => {
  startGate();
  await screen.findByText(`Open: ${hosts.shop}`);
  screen.unmount();
  switchQueries(false);
  useShopInfoStore.getState().setShopInfo(undefined);
  useAppStore.getState().setAppStore({ defaultLanguage: chosen });
  demo.reset();

  const asked = (path: string) => demo.requests({ path });
  demo.rule({
    path: 'init-info',
    delay: 300,
    merge: { data: { translation: { enable: true, locale } } },
  });
  startGate();
  await waitFor(() => expect(asked('translations')).toHaveLength(1));
  expect(asked('campaigns')).toHaveLength(1);
  expect(screen.queryByText(`Open: ${hosts.shop}`)).toBeNull();
  await screen.findByText(`Open: ${hosts.shop}`);
  expect(asked('translations').map(({ query }) => query.locale)).toEqual(languages);
  await waitFor(() => expect(translator.t('product:button_add_to_cart')).toBe(text));
});
