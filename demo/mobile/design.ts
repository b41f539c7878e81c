import { albums, posts } from '../data/instagram';
import { textIn } from '../graphql/context';
import { hosts } from '../hosts';
import { demoAddress, ok, to, type Call, type Route } from '../http';
import { designFor } from '../themes';

const base = `${hosts.api}/api/mobile/v3/app-design`;
const media = `${hosts.api}/api/mobile/v1/instagram/media`;

/** Our pictures and what merchants have uploaded, also within a text of HTML. */
const ownFiles = new RegExp(`https://(${hosts.cdn}|${hosts.api}/uploads)/[^"\\s]*`, 'g');

/** What the merchant set, in the shopper's language, with pictures and fonts that this demo serves. */
export const shown = (value: any, call: Call): unknown => {
  if (typeof value === 'string')
    return value.replace(ownFiles, (address) => demoAddress(call.here, address));
  if (typeof value === 'function') return shown(value(), call);
  if (Array.isArray(value)) return value.map((each) => shown(each, call));
  if (typeof value !== 'object' || value === null) return value;
  if ('en' in value) return shown(textIn(value, call.url.searchParams.get('locale') ?? 'en'), call);
  return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, shown(each, call)]));
};

export const designRoutes: Route[] = [
  to(`GET ${base}/screens`, (call) => {
    const type = call.url.searchParams.get('type');
    const screens = designFor(call.url).screens.filter((screen) => !type || screen.type === type);
    return ok(shown(screens, call));
  }),
  to(`GET ${base}/branding`, (call) => ok(shown(designFor(call.url).branding, call))),
  to(`GET ${base}/navigations`, (call) => ok(shown(designFor(call.url).navigations, call))),
  to(`GET ${media}`, (call) => ok(shown(posts, call))),
  to(`GET ${media}/:id`, (call) => ok(shown(albums[call.params.id ?? ''] ?? [], call))),
];
