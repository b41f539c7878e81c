import { translator } from '@/i18n/translator';
import { _getCustomContentWithPointBranding, formatLoyaltyPoints } from './pointTexts';

const stars = { singular: 'Star', plural: 'Stars' };

test.each([
  ['one point has the merchant’s word for one', stars, 1, 'Get Star'],
  ['also when it comes as a text', stars, '1', 'Get Star'],
  ['several have the one for several', stars, 2, 'Get Stars'],
  ['none are several', stars, 0, 'Get Stars'],
  ['a number with separators is no single point', stars, '1,000', 'Get Stars'],
  ['the usual word is left to the language', { plural: 'POINTS' }, 5, 'Get Punkte'],
  ['so is a missing one', undefined, 1, 'Get Punkt'],
])('%s', (_case, pointBranding, pointValue, text) => {
  translator.addBundle('xx', { storefront: { unit_point: 'Punkt', unit_points: 'Punkte' } });
  translator.changeLanguage('xx');
  const loyaltyShopData = { pointBranding };
  expect(
    _getCustomContentWithPointBranding({
      key: 'button_get_points',
      pointValue,
      loyaltyShopData,
      t: translator.t,
    }),
  ).toBe(text);
  translator.changeLanguage('en');
});

test('points expire on a day of the shopper’s own calendar', () => {
  const sentence = { key: 'points_expire_on', pointValue: 300, date: '2025-03-31' } as const;
  expect(_getCustomContentWithPointBranding({ ...sentence, t: translator.t })).toContain(
    '300 points active before they expire on Mar 31, 2025',
  );
});

test.each([
  [999, '999'],
  [-1250000, '-1,250,000'],
  [1234.5616, '1,234.56'],
  [0.1 + 0.7, '0.8'],
  [0, '0'],
  [undefined, undefined],
])('%s points are written %s', (points, text) => expect(formatLoyaltyPoints(points)).toBe(text));
