import type { Answer, GraphQLBody } from './answer';

export interface RefusedToken {
  token: string;
  /** Of the new customer accounts; else of the online store. */
  isHeadless: boolean;
}
/** A token in place of one that is no longer good; none when the shopper's session is over. */
type Renew = (refused: RefusedToken) => Promise<string | undefined>;

let renew: Renew | undefined;
/** Whoever keeps the shopper's session says how its tokens are renewed. */
export function renewTokensWith(how: Renew) {
  renew = how;
}

type Refusals = { field?: string[] | null }[] | null;
interface Payload {
  customerUserErrors?: Refusals;
  userErrors?: Refusals;
}
const TOKEN = 'customerAccessToken';

/** The shopper's token in a request, wherever it stands there. */
const tokenIn = (variables: object = {}) =>
  new RegExp(`"${TOKEN}":"([^"]+)"`).exec(JSON.stringify(variables))?.[1];

/** The online store answers as if there were no such customer, or with an error on the token. */
function isRefused(answer: Answer<GraphQLBody<unknown>>, isHeadless: boolean) {
  if (isHeadless) return 'response' in answer && answer.response?.status === 401;
  const data = answer.data?.data as Record<string, Payload | null> | null | undefined;
  if (data?.customer === null && !answer.data?.errors) return true;
  const errors = Object.values(data ?? {}).flatMap((payload) => [
    ...(payload?.customerUserErrors ?? []),
    ...(payload?.userErrors ?? []),
  ]);
  return errors.some(({ field }) => Array.isArray(field) && field.includes(TOKEN));
}

interface Request {
  variables?: Record<string, unknown>;
  extraData?: { isHeadless?: boolean };
}

/** Sends a request; when the shopper's token has run out meanwhile, once more with a new one. */
export async function withGoodToken<Body extends Request, Data>(
  body: Body,
  send: (body: Body) => Promise<Answer<GraphQLBody<Data>>>,
) {
  const answer = await send(body);
  const token = tokenIn(body.variables);
  const isHeadless = Boolean(body.extraData?.isHeadless);
  if (!token || !isRefused(answer, isHeadless)) return answer;
  const renewed = await renew?.({ token, isHeadless });
  if (!renewed) return answer;
  const variables = JSON.parse(JSON.stringify(body.variables).replaceAll(token, renewed));
  return send({ ...body, variables });
}
