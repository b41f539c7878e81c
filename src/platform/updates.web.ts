import { toDemo } from './demo';
import { keyValueStorage } from './keyValueStorage';
import type { updates as phone, UpdatePackage } from './updates';

/** A page is always the newest, so only the demo has updates, which change nothing but a label. */
const RUNNING = 'demo_update';
let server = '';

/** Reads a package to its end, which the server may break off. */
async function load(url: string, tell: (receivedBytes: number, totalBytes: number) => void) {
  const answer = await fetch(toDemo(url));
  if (!answer.ok || !answer.body) throw new Error(`The update server answered ${answer.status}`);
  const total = Number(answer.headers.get('content-length'));
  const reader = answer.body.getReader();
  let received = 0;
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    received += piece.value.length;
    tell(received, total);
  }
}

function runOnReturn(label: string) {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') run(label);
  });
}
function run(label: string) {
  keyValueStorage.set(RUNNING, label);
  window.location.reload();
}

async function check(deploymentKey = ''): Promise<UpdatePackage | null> {
  if (!server) return null;
  const path = `/v0.1/public/codepush/update_check?deployment_key=${deploymentKey}`;
  const { update_info: found } = await (await fetch(toDemo(server + path))).json();
  const { label, package_hash: hash, is_mandatory: isMandatory, download_url } = found;
  if (!found.is_available || label === keyValueStorage.get(RUNNING)) return null;
  return {
    label,
    hash,
    isMandatory,
    hasFailed: false,
    async download(tell) {
      await load(download_url, tell);
      const install = async (when: string) => (when === 'now' ? run : runOnReturn)(label);
      return { label, hash, install };
    },
  };
}

const isDemo = process.env.EXPO_PUBLIC_DEMO === '1';

export const updates: typeof phone = {
  check: isDemo ? check : async () => null,
  running: async () => keyValueStorage.get(RUNNING),
  setServer: async (url) => {
    server = url;
  },
  hold: () => {},
  confirmStart: () => {},
  clear: () => keyValueStorage.delete(RUNNING),
  restart: () => window.location.reload(),
};
