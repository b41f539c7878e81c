/** Shopify's global ids, with numbers as long as the real ones. */
const first: Record<string, number> = {
  Article: 605_000_000_000,
  Blog: 98_000_000_000,
  Collection: 290_000_000_000,
  Customer: 6_120_000_000_000,
  Menu: 190_000_000_000,
  MenuItem: 410_000_000_000,
  Order: 5_010_000_000_000,
  Page: 107_000_000_000,
  Product: 7_340_000_000_000,
  ProductVariant: 42_100_000_000_000,
};

export const bareId = (type: string, id: number) => (first[type] ?? 0) + id;
export const globalId = (type: string, id: number | string) =>
  `gid://shopify/${type}/${typeof id === 'number' ? bareId(type, id) : id}`;
