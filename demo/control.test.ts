/** @jest-environment node */
import { control } from './control';
import { hosts } from './hosts';
import { openShop } from './testing/shop';

let shop: Awaited<ReturnType<typeof openShop>>;
beforeAll(async () => {
  shop = await openShop();
});
afterAll(() => shop.close());
beforeEach(() => control.reset());

const menu = () => shop.ask('storefront', 'getMenu', { handle: 'main-menu' });

test('a test in another process makes one operation fail once', async () => {
  const rule = { operation: 'getMenu', times: 1, status: 503, body: { errors: ['busy'] } };
  await shop.send('POST', 'control', rule);
  expect(await menu()).toEqual({ errors: ['busy'] });
  expect((await menu()).data.menu.handle).toBe('main-menu');
  const { body: seen } = await shop.send('GET', 'control');
  expect(seen.map((each: any) => [each.operation, each.variables])).toEqual([
    ['getMenu', { handle: 'main-menu' }],
    ['getMenu', { handle: 'main-menu' }],
  ]);
  await shop.send('DELETE', 'control');
  expect(control.requests()).toEqual([]);
});

test('a host that is down breaks every connection, the others answer', async () => {
  control.rule({ host: hosts.shop, lost: true });
  await expect(menu()).rejects.toThrow('socket hang up');
  await expect(menu()).rejects.toThrow('socket hang up');
  expect((await shop.send('GET', `${hosts.api}/api/public/news/highlight`)).status).toBe(200);
});

test('a server that hangs never answers', async () => {
  control.rule({ path: 'graphql.json', silent: true });
  const late = new Promise((done) => setTimeout(done, 100, 'nothing yet'));
  const hanging = menu();
  hanging.catch(() => undefined); // ends with the server
  expect(await Promise.race([hanging, late])).toBe('nothing yet');
});

test('a rule changes one member of an answer and leaves the rest', async () => {
  control.rule({ operation: 'getMenu', merge: { data: { menu: { title: 'Other' } } } });
  expect((await menu()).data.menu).toMatchObject({ title: 'Other', handle: 'main-menu' });
});
