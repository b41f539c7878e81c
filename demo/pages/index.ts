import { articles, blog } from '../data/articles';
import { shelves } from '../data/collections';
import { pages, policies } from '../data/pages';
import { textIn, type Text } from '../graphql/context';
import { hosts } from '../hosts';
import { escapeHtml, json, to, type Call, type Reply, type Route } from '../http';
import { collectionBy, productBy } from '../storefront/lookup';
import { cdnAddress } from '../storefront/pictures';
import { bookingRoutes, bookingWidget } from './booking';
import { chatRoutes } from './chats';
import { checkoutRoutes } from './checkout';
import { embedRoutes } from './embeds';
import { popUp } from './popUp';
import { productWidgets } from './productApps';
import { signInRoutes } from './signIn';
import { socialSignInRoutes } from './socialSignIn';
import { shopPage } from './style';

const notFound = () => shopPage('Page not found', '<p>There is nothing at this address.</p>', 404);

const texts =
  (list: { handle: string; title: Text; html: Text }[]) =>
  ({ params }: Call): Reply => {
    const found = list.find((each) => each.handle === params.handle);
    return found ? shopPage(textIn(found.title, 'en'), textIn(found.html, 'en')) : notFound();
  };

const product = (call: Call) => {
  const found = productBy({ handle: call.params.handle });
  if (!found) return notFound();
  const image =
    found.pictures[0] && `<img alt="" src="${cdnAddress(found.pictures[0].file, call)}">`;
  return shopPage(
    textIn(found.title, 'en'),
    `${image ?? ''}<p>${escapeHtml(textIn(found.goods.about, 'en'))}</p>${bookingWidget(found)}${productWidgets(found)}`,
  );
};

const collection = ({ params }: Call) => {
  const found = collectionBy({ handle: params.handle });
  if (!found) return notFound();
  const items = found.products.slice(0, 50).map(({ handle, title }) => {
    return `<li><a href="../products/${handle}">${escapeHtml(textIn(title, 'en'))}</a></li>`;
  });
  return shopPage(textIn(found.title, 'en'), `<ul>${items.join('')}</ul>`);
};

const journal = () => {
  const items = articles.map(
    ({ handle, title }) =>
      `<li><a href="${blog.handle}/${handle}">${escapeHtml(textIn(title, 'en'))}</a></li>`,
  );
  return shopPage(textIn(blog.title, 'en'), `<ul>${items.join('')}</ul>`);
};

/** A menu for the app that the merchant keeps as a file: it has a picture for each entry. */
const menuFile = (call: Call) =>
  json(
    shelves.map(({ handle, title }) => ({
      title: textIn(title, 'en'),
      url: `https://${hosts.shop}/collections/${handle}`,
      imageUrl: cdnAddress(`collections/${handle}.webp`, call),
    })),
  );

/** The web pages that the app shows: the online store's, its checkout and the sign-in. */
export const pageRoutes: Route[] = [
  ...bookingRoutes,
  ...chatRoutes,
  ...checkoutRoutes,
  ...signInRoutes,
  ...socialSignInRoutes,
  ...embedRoutes,
  to(`GET ${hosts.shop}/products/:handle`, product),
  to(`GET ${hosts.shop}/collections/:handle`, collection),
  to(`GET ${hosts.shop}/pages/:handle`, texts(pages)),
  to(`GET ${hosts.shop}/policies/:handle`, texts(policies)),
  to(`GET ${hosts.shop}/blogs/${blog.handle}`, journal),
  to(`GET ${hosts.shop}/blogs/${blog.handle}/:handle`, texts(articles)),
  to(`GET ${hosts.shop}/files/menu.json`, menuFile),
  to(`GET ${hosts.shop}/apps/parcel/:number`, ({ params }) =>
    shopPage(`Parcel ${params.number}`, '<p>It left our workshop this morning.</p>'),
  ),
  to(`GET ${hosts.shop}/`, (call) =>
    shopPage('Linden & Loft', `<p>Things for home and wardrobe.</p>${popUp(call)}`),
  ),
];
