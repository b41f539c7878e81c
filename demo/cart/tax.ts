/** Prices in Europe include the value-added tax; in the other countries it comes on top at the checkout. */
const rates: Record<string, number> = { AT: 0.2, DE: 0.19, FR: 0.2, GB: 0.2 };

/** The tax that an amount of a country includes. */
export const taxIn = (country: string, amount: number) =>
  amount - amount / (1 + (rates[country] ?? 0));
