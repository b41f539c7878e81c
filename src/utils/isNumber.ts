/** Whether a value converts to a number: numeric texts, booleans, null and the empty text do. */
export const isNumber = (value: unknown): boolean =>
  value !== undefined && !Number.isNaN(Number(value));
