import { readFileSync } from 'node:fs';
import { request } from 'node:http';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { parse, print, separateOperations } from 'graphql';
import { shopId } from '../data/shop';
import { hosts } from '../hosts';
import { serve } from '../serve';

const documents = (api: string) =>
  separateOperations(parse(readFileSync(join(__dirname, `${api}.graphql`), 'utf8')));

/** What the app may ask, by the names of the operations. */
export const operations = {
  storefront: documents('storefront'),
  accounts: documents('customer-account'),
};

const paths = {
  storefront: `${hosts.shop}/api/2026-04/graphql.json`,
  accounts: `${hosts.accounts}/${shopId}/account/customer/api/2026-04/graphql`,
};

/** A page stays a text. */
const read = (body: string) => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

interface Answer {
  status: number;
  body: any;
}

/** The demo on a port of its own, asked over HTTP as the app does. */
export const openShop = async () => {
  const { port, close } = await serve(__dirname);
  const send = (method: string, path: string, body?: unknown, headers = {}) =>
    new Promise<Answer>((done, failed) => {
      const asked = request({ port, method, headers, path: `/demo/${path}` }, (answer) => {
        const finish = (body: string) => done({ status: answer.statusCode ?? 0, body: read(body) });
        text(answer).then(finish, failed);
      });
      asked.on('error', failed).end(body === undefined ? undefined : JSON.stringify(body));
    });
  return {
    close,
    send,
    ask: async (
      api: keyof typeof operations,
      name: string,
      variables: object = {},
      headers: object = {},
    ) => {
      const document = operations[api][name];
      if (!document) throw new Error(`No operation ${name}`);
      const { body } = await send(
        'POST',
        paths[api],
        { query: print(document), variables },
        headers,
      );
      return body;
    },
  };
};
