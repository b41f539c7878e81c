import { control, type Seen } from './control';
import { hosts } from './hosts';
import { escapeHtml, json, to, type Route } from './http';
import { shopPage } from './pages/style';

interface Heard {
  service: string;
  event: string;
  properties: unknown;
}

/** What one request told a service; nothing when it was no event. */
function heardIn({ path, body }: Seen): Heard[] {
  const [, service = '', call] = path.split('/');
  if (service === 'client') {
    const { attributes } = (body?.data ?? {}) as { attributes?: Record<string, any> };
    const event = attributes?.metric?.data.attributes.name ?? call;
    return [{ service: 'klaviyo', event, properties: attributes?.properties ?? attributes }];
  }
  return call === 'event'
    ? [{ service, event: String(body?.event), properties: body?.properties }]
    : [];
}

/** The events that the outside analytics services were told since the last reset, by service and in their order. */
export const heardByServices = () =>
  [hosts.analytics, hosts.klaviyo]
    .flatMap((host) => control.requests({ host, method: 'POST' }).flatMap(heardIn))
    .toSorted((one, other) => one.service.localeCompare(other.service));

const table = () =>
  heardByServices()
    .map((heard) => {
      const properties = JSON.stringify(heard.properties, null, 1);
      const event = `<summary>${escapeHtml(heard.event)}</summary><pre>${escapeHtml(properties)}</pre>`;
      return `<tr><td>${escapeHtml(heard.service)}<td><details>${event}</details>`;
    })
    .join('');

const look =
  '<style>td,th{text-align:start;vertical-align:top;padding:8px;border-top:1px solid #e7e1d6}pre{white-space:pre-wrap;overflow-wrap:anywhere;margin:0;font-size:.8rem}</style>';

/** "/demo/analytics" is a page that shows what each service was told. */
export const analyticsRoutes: Route[] = [
  to(`POST ${hosts.analytics}/:service/:call`, () => json({})),
  to(`POST ${hosts.klaviyo}/client/:type/`, () => json({}, 202)),
  to('GET analytics/', () =>
    shopPage(
      'What the analytics services heard',
      `${look}<table><tr><th>Service<th>Event, with its properties${table()}</table>`,
    ),
  ),
];
