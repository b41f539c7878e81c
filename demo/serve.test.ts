/** @jest-environment node */
import { createHmac } from 'node:crypto';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { hosts } from './hosts';
import { serve } from './serve';

const folder = mkdtempSync(join(tmpdir(), 'build-'));
const build = join(folder, 'dist');
let server: Awaited<ReturnType<typeof serve>>;

beforeAll(async () => {
  mkdirSync(join(build, 'assets'), { recursive: true });
  writeFileSync(join(build, 'index.html'), 'the app');
  writeFileSync(join(build, 'assets', 'my icon.svg'), 'an icon');
  writeFileSync(join(folder, 'secret.txt'), 'a secret');
  server = await serve(build, 0);
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

const get = (path: string, headers = {}, method = 'GET') =>
  new Promise<[number | undefined, string]>((done, failed) =>
    request({ port: server.port, path, headers, method }, async (answer) =>
      done([answer.statusCode, await text(answer)]),
    )
      .on('error', failed)
      .end(),
  );

test.each([
  ['a file', '/assets/my%20icon.svg?v=2', 200, 'an icon'],
  ["an address of the app's own", '/products/linen-shirt?from=mail', 200, 'the app'],
  ['a file that is missing', '/assets/gone.js', 404, 'Not found'],
  ['a file beside the build', '/../secret.txt', 404, 'Not found'],
  ['the same, in disguise', '/assets/..%2f..%2fsecret.txt', 404, 'Not found'],
  ['what is no address', '/%zz', 400, 'This address cannot be read'],
])('%s', async (_case, path, status, body) => {
  expect(await get(path)).toEqual([status, body]);
});

test.each([
  ['signed now', hosts.shop, 0, 200],
  ['signed an hour ago', hosts.shop, 3_600_000, 401],
  ['signed for another shop', 'other.myshopify.com', 0, 401],
])('the mobile API, %s', async (_case, shopify_domain, age, status) => {
  const timestamp = Date.now() - age;
  const key = Buffer.from(shopify_domain).toString('base64');
  const message = JSON.stringify({ shopify_domain, timestamp });
  const headers = {
    'qn-hmac': createHmac('sha256', key).update(message).digest('hex'),
    'qn-shopify-domain': hosts.shop,
    'qn-timestamp': String(timestamp),
  };
  const [answered] = await get(`/demo/${hosts.api}/api/mobile/v3/init-info`, headers, 'POST');
  expect(answered).toBe(status);
});
