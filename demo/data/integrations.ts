/** The outside apps that the shop uses, one record each. */
export interface Integration {
  app_code: string;
  status: number;
  category: { type: string };
  config_key: Record<string, unknown>;
  meta: Record<string, unknown>;
}

const app = (type: string, app_code: string, meta = {}, config_key = {}): Integration => ({
  app_code,
  status: 1,
  category: { type },
  config_key,
  meta,
});

export const integrations: Integration[] = [
  app('product_reviews', 'judgeme', { get_reviews: true, get_questions: true }),
];
