import type * as Translator from './translator';

// outlives a restart of the script; here a reload of the modules
const mockKept = new Map<string, string>();
jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: {
    set: (key: string, value: string) => Boolean(mockKept.set(key, value)),
    get: (key: string) => mockKept.get(key),
  },
}));

function start() {
  let translator: typeof Translator.translator | undefined;
  jest.isolateModules(() => {
    require('@/config/config').CONFIG.SHOPIFY_DOMAIN = 'a.myshopify.com';
    translator = (require('./translator') as typeof Translator).translator;
  });
  return translator!;
}

test('a start without a connection says so in the words of the last one', () => {
  start().addBundle('pl', { common: { no_internet_title: 'Brak połączenia' } });
  const { t, changeLanguage } = start();
  expect(t('common:no_internet_title')).toBe('Brak połączenia');
  expect(t('common:loading')).toBe('Loading');
  changeLanguage('en'); // chosen meanwhile
  expect(t('common:no_internet_title')).toBe('The shop can’t be reached');
});
