import { hosts } from '../hosts';
import { demoAddress, ok, refuse, to, type Call, type Route } from '../http';
import { shown } from '../mobile/design';
import { publish, saveDesign, savedDesign } from '../themes';

const base = `${hosts.api}/api/mobile/admin`;
const design = `${base}/v3/app-design`;

/** Pictures go out under the address where this demo was reached; they are kept under their own. */
const received = ({ body, here }: Call): Record<string, unknown> | undefined => {
  const text = body.toString().replaceAll(demoAddress(here, 'https://'), 'https://');
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' && value && !Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
};

const save = (part: 'branding' | 'navigations') => (call: Call) => {
  const document = received(call);
  if (!document || Object.keys(document).length === 0) return refuse(422, 'Nothing to save');
  saveDesign(call.url, { [part]: document });
  return ok(shown(document, call));
};

/** The design of a theme, as its merchant changes it. */
export const adminDesignRoutes: Route[] = [
  to(`GET ${design}/screens`, (call) => {
    const homes = savedDesign(call.url).screens.filter(({ type }) => type === 'home');
    return ok(homes.map(({ id, name, icon }) => ({ id, name: shown(name, call), icon })));
  }),
  to(`GET ${design}/branding`, (call) => ok(shown(savedDesign(call.url).branding, call))),
  to(`GET ${design}/navigations`, (call) => ok(shown(savedDesign(call.url).navigations, call))),
  to(`PUT ${design}/branding`, save('branding')),
  to(`PUT ${design}/navigations`, save('navigations')),
  to(`POST ${base}/themes/public/:id`, ({ params }) =>
    publish(params.id ?? '') ? ok() : refuse(404, 'No such theme'),
  ),
];
