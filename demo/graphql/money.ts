interface Currency {
  code: string;
  /** How much of it one US dollar buys. Prices are kept in dollars. */
  rate: number;
  /** The smallest amount that can be paid. */
  smallest: number;
}

const dollar: Currency = { code: 'USD', rate: 1, smallest: 0.01 };
const euro: Currency = { code: 'EUR', rate: 0.9, smallest: 0.01 };

/** The countries that the shop sells to; everywhere else pays in dollars. */
export const currencies: Record<string, Currency> = {
  US: dollar,
  AT: euro,
  DE: euro,
  FR: euro,
  GB: { code: 'GBP', rate: 0.8, smallest: 0.01 },
  JP: { code: 'JPY', rate: 150, smallest: 1 },
};

const currencyOf = (country: string) => currencies[country] ?? dollar;

export const roundTo = (country: string, amount: number) => {
  const steps = Math.round(1 / currencyOf(country).smallest);
  return Math.round((amount + Number.EPSILON) * steps) / steps;
};

/** A price in the money of a country: whole euros, whole yen. Sums are made of these, so that they agree to the cent. */
export const priceIn = (country: string, dollars: number) => {
  const currency = currencyOf(country);
  return currency === dollar ? dollars : Math.round(dollars * currency.rate);
};

/** What an amount in a country's money was in the shop's own. */
export const inDollars = (country: string, amount: number) =>
  roundTo('US', amount / currencyOf(country).rate);

/** An amount that is already in the country's money, as the API writes it: "59.0", "5.31". */
export const money = (country: string, amount: number) => ({
  __typename: 'MoneyV2',
  amount: Number.isInteger(amount) ? amount.toFixed(1) : String(roundTo(country, amount)),
  currencyCode: currencyOf(country).code,
});
