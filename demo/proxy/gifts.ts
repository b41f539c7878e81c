/*
 * Answers two POST requests of a gift app. The first reads the cart in the request and decides
 * from its lines which offers are met, what the popup shows, which code applies and which wrapping
 * lines must go. The second picks from a list of products those dear enough for wrapping. Both
 * measure against the same threshold and keep nothing between calls.
 */
import { hosts } from '../hosts';
import { ok, to, type Call, type Route } from '../http';
import { productBy } from '../storefront/lookup';
import { cdnAddress } from '../storefront/pictures';

/** From so many US dollars an order gets wrapped; tea people get it sent for nothing. */
const enough = 50;
const isTea = (handle: string) => /teapot|kettle/.test(handle);

interface Line {
  id: string;
  variant_id: string;
  handle: string;
  price: string;
  quantity: number;
}

const gift = (call: Call) => {
  const found = productBy({ handle: 'gift-wrapping' });
  const thumbnail = cdnAddress('products/gift-wrapping.webp', call);
  // Only the last part of an id is sent, still as a string. With no such product in the catalogue,
  // `id` and `variants` are undefined, while the titles and the picture still go out.
  const variants = found?.variants.map(({ id }) => ({
    id: id.split('/').pop(),
    title: 'Default Title',
    price: 0,
    original_price: 6,
    thumbnail,
  }));
  return {
    id: found?.id.split('/').pop(),
    title: 'Gift Wrapping',
    handle: 'gift-wrapping',
    thumbnail,
    belongs_to_offer: 1,
    variants,
  };
};

const look = {
  general: {
    show_pagination: true,
    show_gift_for_customer: 'by_variants',
    show_product_title: true,
    show_variant_title: true,
    add_to_cart_btn_title: 'Take it',
  },
  color: { add_to_cart_btn_color: '#2F5D50', add_to_cart_color: '#FFFFFF' },
};

/** What a cart may have on top, and what it gets without being asked. */
const giftsFor = (call: Call) => {
  const lines: Line[] = call.json.cart ?? [];
  // Prices come as strings, hence `Number`. Two at "20.00" and one at "10.00" make 50, which is
  // enough, as every test here counts the limit itself as reached. An empty cart makes 0.
  const total = lines.reduce((sum, { price, quantity }) => sum + Number(price) * quantity, 0);
  const wrapped = lines.filter(({ handle }) => handle === 'gift-wrapping');
  const hasTea = lines.some(({ handle }) => isTea(handle));
  const wrapping = gift(call);
  const delivery = { thumbnail: cdnAddress('products/stoneware-teapot-black.webp', call) };
  // The popup offers wrapping only while the cart has none, so nobody is asked twice.
  // `today_offers` lists both offers whatever the cart holds, and `success` tells which are met.
  return ok({
    popup: { data: total >= enough && wrapped.length === 0 ? [wrapping] : [], customize: look },
    today_offers: {
      data: [
        {
          id: 1,
          title: `Gift wrapping from $${enough}`,
          success: total >= enough,
          gifts: [wrapping],
        },
        {
          id: 2,
          title: 'Free delivery with a teapot or a kettle',
          success: hasTea,
          gifts: [{ variants: [delivery] }],
        },
      ],
      customize: {
        widget_color: { offer_default_color: '#EAF2EE', offer_success_color: '#2F5D50' },
      },
    },
    codes: hasTea ? ['SHIPFREE'] : [],
    gifts_change: {
      // what brought it is gone
      update:
        total < enough ? wrapped.map((line) => ({ ...line, quantity: 0, properties: {} })) : [],
      add: [],
    },
  });
};

interface Product {
  id: string;
  price_max: string;
  variants: { id: string }[];
}

export const giftRoutes: Route[] = [
  to(`POST ${hosts.proxy}/api/gift-with-purchase/v1/kelvo/gifts`, giftsFor),
  to(`POST ${hosts.proxy}/api/gift-with-purchase/v1/kelvo/gifts/customize`, (call) => {
    const products: Product[] = call.json.products ?? [];
    // One variant at 50 or more is enough: the dearest price decides.
    const rich = products.filter(({ price_max }) => Number(price_max) >= enough);
    return ok({
      data: rich.map(({ id, variants }) => ({ info: { id, variants } })),
      icon: cdnAddress('products/gift-wrapping.webp', call),
    });
  }),
];
