import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react-native';
import { addToCart } from '@/services/cart/addToCart';
import { getCartData } from '@/services/cart/cartCache';
import { createCart } from '@/services/cart/cartChanges';
import { queryClient } from '@/services/clients/queryClient';
import { handleLogin } from '@/services/customer/signIn';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { goods, inShop, useToasts } from '@/testing/demoCart';
import { useDemoShop } from '@/testing/demoShop';
import { cleanShopifyPrefix } from '@/utils/shopifyId';
import { personByEmail } from '../../../demo/accounts/people';
import { cartById, dropCart } from '../../../demo/cart/carts';
import { kept } from '../../../demo/state';
import { CartSubscription } from './CartSubscription';

const demo = useDemoShop();
const toasts = useToasts();
const store = () => useCartStore.getState();
const mug = goods('ceramic-mug', 2);
const ada = () => cleanShopifyPrefix(personByEmail('ada@quenlo.test')!.id);

/** The carts that the server holds for customers. */
const held = () => kept('carts of customers', () => new Map<string, string>());
const heldGoods = () => inShop(`gid://shopify/Cart/${held().get(ada())}`);
const reports = () => demo.requests({ path: 'v1/cart/add' });

/** A cart that Ada has filled on another device. */
async function fillElsewhere() {
  const answer = await createCart({ lines: [goods('soy-candle')], isSetCartIdStore: false });
  const { id } = answer!.cart!;
  held().set(ada(), cleanShopifyPrefix(id));
  return id;
}

const watch = () =>
  render(
    <QueryClientProvider client={queryClient}>
      <CartSubscription />
    </QueryClientProvider>,
  );
const signIn = () => act(() => handleLogin({ email: 'ada@quenlo.test', password: 'demo1234' }));
/** Long enough for everything that the watcher might still do. */
const settle = () => act(() => new Promise((done) => setTimeout(done, 400)));

beforeEach(() => store().clear());

describe('a customer’s cart', () => {
  test('is made of what the guest had collected, and reported', async () => {
    watch();
    await act(() => addToCart([mug]));
    await signIn();
    await settle();
    expect(reports()).toHaveLength(1);
    expect(reports()[0]?.body).toMatchObject({ user_id: ada(), revenue: 36, type: 'ios' });
    expect([inShop(), heldGoods()]).toEqual([['ceramic-mug 2'], ['ceramic-mug 2']]);
    expect(store().anonymousCartLines).toEqual([]);
  });

  test('follows them here and takes the guest’s products along, once', async () => {
    const elsewhere = await fillElsewhere();
    watch();
    await act(() => addToCart([mug]));
    demo.rule({ operation: 'cartLinesAdd', times: 1, acted: true, lost: true });
    await signIn();
    await waitFor(() => expect(store().cartId).toBe(elsewhere));
    await settle();
    expect(inShop()).toEqual(['soy-candle 1', 'ceramic-mug 2']);
    expect([store().anonymousCartLines, reports()]).toEqual([[], []]);
  });

  test('waits for a better connection', async () => {
    const elsewhere = await fillElsewhere();
    watch();
    await act(() => addToCart([mug]));
    const own = store().cartId;
    demo.rule({ operation: 'cart', lost: true });
    await signIn();
    await settle();
    expect([store().cartId, inShop(elsewhere)]).toEqual([own, ['soy-candle 1']]);
    expect([store().anonymousCartLines, reports()]).toEqual([[mug], []]);
  });

  test.each([
    ['gives way to the one on this device', [mug], ['ceramic-mug 2']],
    ['gives way to an empty one', [], []],
  ])('when it was bought elsewhere, it %s', async (_case, lines, goodsHere) => {
    dropCart(cartById(await fillElsewhere())!);
    await signIn();
    if (lines.length > 0) await act(() => addToCart(lines));
    watch();
    await waitFor(() => expect(reports()).toHaveLength(1));
    expect([inShop(), heldGoods()]).toEqual([goodsHere, goodsHere]);
  });

  test('stays away once it is bought', async () => {
    await fillElsewhere();
    watch();
    await signIn();
    await waitFor(() => expect(inShop()).toEqual(['soy-candle 1']));
    act(() => store().clear());
    await settle();
    expect(store().cartId).toBeUndefined();
  });

  test('is one, also when two devices begin it', async () => {
    await signIn();
    watch();
    await settle();
    const elsewhere = await fillElsewhere();
    await act(() => addToCart([{ ...mug, attributes: [{ key: 'Name', value: 'Ada' }] }]));
    await waitFor(() => expect(store().cartId).toBe(elsewhere));
    await settle();
    expect(inShop()).toEqual(['soy-candle 1', 'ceramic-mug 2']);
  });
});

describe('by itself the cart', () => {
  test('loses what is sold out and moves to the shopper’s country', async () => {
    watch();
    await act(() => addToCart([mug, goods('linen-shirt', 1, 'Olive / S')]));
    await waitFor(() => expect(inShop()).toEqual(['ceramic-mug 2']));
    act(() => useAppStore.getState().setAppStore({ countryCode: 'DE' }));
    await waitFor(() => expect(getCartData()?.buyerIdentity.countryCode).toBe('DE'));
  });

  test('stays as it is when Shopify does not want that', async () => {
    const refusal = (operation: string) =>
      demo.rule({
        operation,
        body: { data: { [operation]: { cart: null, userErrors: [{ message: 'No' }] } } },
      });
    ['cartLinesRemove', 'cartBuyerIdentityUpdate'].forEach(refusal);
    watch();
    await act(() => addToCart([mug, goods('linen-shirt', 1, 'Olive / S')]));
    act(() => useAppStore.getState().setAppStore({ countryCode: 'DE' }));
    await settle();
    await act(() => addToCart([mug]));
    await settle();
    expect(demo.requests({ operation: 'cartLinesRemove' })).toHaveLength(1);
    expect(demo.requests({ operation: 'cartBuyerIdentityUpdate' })).toHaveLength(1);
  });
});

describe('the gift app', () => {
  /** Its answers: the first one once, the second one from then on. */
  const wish = (first: object, then: object) => {
    demo.rule({ path: 'v1/integrations', body: { status: true, data: [{ app_code: 'Kelvo' }] } });
    demo.rule({ path: 'kelvo/gifts', body: { data: then } });
    demo.rule({ path: 'kelvo/gifts', times: 1, body: { data: first } });
  };
  const gift = ({ merchandiseId }: { merchandiseId: string }) => ({
    add: [
      {
        variant_id: cleanShopifyPrefix(merchandiseId),
        quantity: 1,
        properties: { _kelvo_trigger: '1' },
      },
    ],
  });

  test('gives a cart its codes and gifts', async () => {
    await addToCart([mug]);
    wish({ codes: ['SHIPFREE'], gifts_change: gift(goods('soy-candle')) }, { codes: ['SHIPFREE'] });
    watch();
    await waitFor(() => expect(inShop()).toEqual(['ceramic-mug 2', 'soy-candle 1']));
    await settle();
    expect(getCartData()?.discountCodes).toEqual([{ code: 'SHIPFREE', applicable: true }]);
    expect(getCartData()?.lines.nodes[1]?.attributes).toEqual([
      { key: '_kelvo_trigger', value: '1' },
    ]);
    expect(demo.requests({ operation: 'cartDiscountCodesUpdate' })).toHaveLength(1);
  });

  test('does not ask for a gift without end that the shop has run out of', async () => {
    await addToCart([mug]);
    const wanted = { gifts_change: gift(goods('linen-shirt', 1, 'Olive / S')) };
    wish(wanted, wanted);
    watch();
    await waitFor(() => expect(toasts.at(-1)).toBe('warning: This item is sold out.'));
    await act(() => addToCart([mug]));
    await settle();
    expect(inShop()).toEqual(['ceramic-mug 4']);
    expect(demo.requests({ operation: 'cartLinesAdd' })).toHaveLength(2);
  });
});
