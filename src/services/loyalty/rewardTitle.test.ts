import { translator } from '@/i18n/translator';
import { loyaltyIntegrateWith } from './loyaltyApp';
import { getRewardTitle } from './rewardTitle';

jest.mock('./loyaltyApp');
const freeProducts = [{ title: '' }, { title: 'Cap' }, { title: 'Mug' }];

test.each([
  ['vellmark', 'amount_discount', 10, 'Discount of $10'],
  ['vellmark', 'percentage_discount', 15, '15% discount'],
  ['vellmark', 'percentage_discount', undefined, 'My gift'],
  ['vellmark', 'free_product', 0, 'Free Cap,Mug'],
  ['vellmark', 'free_product', 5, '$5 off Cap'],
  ['vellmark', 'store_credit', 5, 'My gift'],
  ['joy', 'amount_discount', 10, 'My gift'],
] as const)('%s calls a %s of %s "%s"', (app, type, discountValue, title) => {
  jest.mocked(loyaltyIntegrateWith).mockReturnValue(app);
  const { t } = translator;
  const formatCurrency = (amount: number) => `$${amount}`;
  const reward = { type, title: 'My gift', discountValue, freeProducts };
  expect(getRewardTitle({ t, formatCurrency, ...reward })).toBe(title);
});
