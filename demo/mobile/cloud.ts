import { helpAddress } from '../admin/help';
import { cdnAddress } from '../storefront/pictures';
import { hosts } from '../hosts';
import { ok, refuse, to, type Route } from '../http';
import { isSignedForCloud } from './signature';

/** What the app asks before it knows a shop. */
export const cloudRoutes: Route[] = [
  to(`GET ${hosts.api}/api/mobile/v3/cloud-settings`, (call) =>
    isSignedForCloud(call)
      ? ok({ optimize_image: true, codepush_url: `https://${hosts.updates}` })
      : refuse(401, 'Invalid signature'),
  ),
  to(`GET ${hosts.api}/api/public/news/highlight`, (call) =>
    ok({
      id: 1,
      image: cdnAddress('banners/morning.webp', call),
      sub_title: 'Your shop now speaks two languages',
      article_link: helpAddress(call.here, 'languages'),
    }),
  ),
];
