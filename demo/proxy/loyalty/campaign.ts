/*
 * Tells whether a product is part of the campaign and, if so, sends its terms with all products
 * that take part. The dates are worked out at each request, so the campaign is always running.
 */
import { campaign } from '../../data/loyalty/campaign';
import { to, type Route } from '../../http';
import { productBy } from '../../storefront/lookup';
import { base } from './paths';
import { answer } from './answers';

const DAY = 86_400_000;

export const campaignRoutes: Route[] = [
  to(`GET ${base}/shop/campaigns/best`, (call) => {
    const { handles, percentage, title } = campaign;
    // A handle that the catalogue does not know falls out of the list here.
    const products = handles.flatMap((handle) => productBy({ handle }) ?? []);
    const asked = `gid://shopify/Product/${call.url.searchParams.get('productId')}`;
    if (!products.some(({ id }) => id === asked)) return answer(null);
    // Rounds down to midnight UTC, so the dates stay the same all day: three days back and three
    // days ahead of it.
    const midnight = Math.floor(Date.now() / DAY) * DAY;
    return answer({
      status: true,
      title,
      startsAt: new Date(midnight - 3 * DAY).toISOString(),
      endsAt: new Date(midnight + 3 * DAY).toISOString(),
      reward: {
        event: 'percentage_discount',
        rewardValue: percentage,
        isActive: true,
        settings: { products: products.map(({ id }) => ({ id, variants: { nodes: [] } })) },
      },
      appearance: { productDetail: { colorSchemeType: 'default' } },
    });
  }),
];
