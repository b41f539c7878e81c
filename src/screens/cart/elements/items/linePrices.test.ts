import { linePrices } from './linePrices';

const usd = (amount: string) => ({ amount, currencyCode: 'USD' });

test.each([
  ['a quarter off', '10.0', '7.5', { percent: 25, full: 8, shown: 6 }],
  ['a share that computers can’t write', '100.0', '69.0', { percent: 31, full: 8, shown: 5.52 }],
  ['no discount', '16.0', '16.0', { percent: 0, full: 8, shown: 8 }],
  ['a gift', '0.0', '0.0', { percent: 0, full: 8, shown: 8 }],
])('%s', (_case, subtotal, total, prices) => {
  const cost = {
    subtotalAmount: usd(subtotal),
    totalAmount: usd(total),
    amountPerQuantity: usd('8.0'),
  };
  const { percent, full, shown } = linePrices({ cost });
  expect({ percent, full, shown: Number(shown.toFixed(2)) }).toEqual(prices);
});
