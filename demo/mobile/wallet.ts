import { hosts } from '../hosts';
import { demoAddress, json, ok, refuse, to, type Route } from '../http';
import { kept } from '../state';

const passes = () => kept('wallet passes', () => new Map<string, unknown>());

/** Passes for the phone's wallet. */
export const walletRoutes: Route[] = [
  to(`POST ${hosts.api}/api/mobile/v3/apple/generate-pass`, ({ here, json: asked }) => {
    const { customer_id, device_token, pass_data, shopify_domain } = asked;
    const serial = String(pass_data?.serialNumber ?? '');
    if (!customer_id || !device_token || !shopify_domain || !/^[\w-]+$/.test(serial))
      return refuse(422, 'Information for the pass is missing');
    passes().set(serial, pass_data);
    return ok({ url: demoAddress(here, `https://${hosts.api}/passes/${serial}.pkpass`) });
  }),
];

/** The description alone: without Apple's signature, which the demo can't give, a phone does not take it. */
export const passRoutes: Route[] = [
  to(`GET ${hosts.api}/passes/:serial.pkpass`, ({ params }) => {
    const pass = passes().get(params.serial ?? '');
    return pass ? json(pass) : refuse(404, 'No such pass');
  }),
];
