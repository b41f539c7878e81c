import { hosts } from './hosts';
import { json, to, type Route } from './http';

const pieces = 20;
const piece = Buffer.alloc(4000, ' ');
/** Milliseconds between two pieces of a package, so that people see it come. */
const pause = 50;

/**
 * New versions of the app. There is one when a test or a curious person says so:
 * `demo.rule({ path: 'update_check', merge: { update_info: { is_available: true } } })`
 */
export const updateRoutes: Route[] = [
  to(`GET ${hosts.updates}/v0.1/public/codepush/update_check`, () =>
    json({
      update_info: {
        is_available: false,
        is_mandatory: false,
        label: 'v2',
        package_hash: 'c0de'.repeat(16),
        package_size: pieces * piece.length,
        target_binary_range: '1.0.0',
        download_url: `https://${hosts.updates}/packages/v2`,
      },
    }),
  ),
  to(`GET ${hosts.updates}/packages/:label`, () => ({
    headers: { 'content-length': String(pieces * piece.length) },
    stream: (res) => {
      let sent = 0;
      const timer = setInterval(() => {
        res.write(piece);
        sent += 1;
        if (sent < pieces) return;
        clearInterval(timer);
        res.end();
      }, pause);
      res.on('close', () => clearInterval(timer));
    },
  })),
  to(`POST ${hosts.updates}/v0.1/public/codepush/report_status/:kind`, () => json({})),
  to(`GET ${hosts.appStore}/lookup`, () =>
    json({
      results: [
        { trackId: 1, version: '1.0.0', trackViewUrl: `https://${hosts.appStore}/app/id1` },
      ],
    }),
  ),
];
