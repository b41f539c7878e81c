// Serves an exported build with the demo shop beside it, on one port: npx tsx demo/serve.ts [folder] [port]
import { createReadStream, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, resolve, sep } from 'node:path';
import { handle } from './server';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** The file for an address: itself, or the app's page for an address that names no file. */
const fileFor = (folder: string, address: string) => {
  const asked = decodeURIComponent(address.split(/[?#]/)[0] ?? '');
  const path = join(folder, asked);
  if (!path.startsWith(folder + sep) || asked.includes('\0')) return undefined;
  if (isFile(path)) return path;
  const index = join(folder, 'index.html');
  return extname(asked) === '' && isFile(index) ? index : undefined;
};

const sendFile = (folder: string, req: IncomingMessage, res: ServerResponse) => {
  let file: string | undefined;
  try {
    file = fileFor(folder, req.url ?? '/');
  } catch {
    return void res.writeHead(400).end('This address cannot be read');
  }
  if (!file) return void res.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');
  res.writeHead(200, { 'content-type': types[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file)
    .on('error', () => res.destroy())
    .pipe(res);
};

/** Port 0 takes any free one. */
export const serve = async (folder = 'dist', port = 0) => {
  const root = resolve(folder);
  const server = createServer((req, res) => handle(req, res, () => sendFile(root, req, res)));
  server.keepAliveTimeout = 0; // on a busy machine it would close a connection just as the next request goes out on it
  await new Promise<void>((ready, failed) => server.once('error', failed).listen(port, ready));
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise<void>((done) => {
        server.close(() => done());
        server.closeAllConnections();
      }),
  };
};

if (require.main === module)
  void serve(process.argv[2], Number(process.argv[3] ?? 8080)).then(({ port }) =>
    console.log(`http://localhost:${port}`),
  );
