// Loads the demo shop, which is TypeScript, into a plain Node process, and again after a change of its files.
const { subscribe } = require('node:diagnostics_channel');
const { readdirSync, statSync } = require('node:fs');
const { extname, join } = require('node:path');
const tsx = require('tsx/cjs/api');

const sources = ['.ts', '.json', '.graphql'];
const lastChange = (folder) =>
  Math.max(
    statSync(folder).mtimeMs,
    ...readdirSync(folder, { withFileTypes: true }).map((entry) => {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) return lastChange(path);
      return sources.includes(extname(path)) ? statSync(path).mtimeMs : 0;
    }),
  );

// A page given as text, such as Tidio's chat, has no origin in a browser and asks as "null", whom Expo's server refuses.
subscribe('http.server.request.start', ({ request: { url, headers } }) => {
  if (url.startsWith('/demo/') && headers.origin === 'null') delete headers.origin;
});

let loaded;
let server;

module.exports = (req, res, next) => {
  if (!req.url.startsWith('/demo/')) return next();
  try {
    const now = lastChange(__dirname);
    if (now !== loaded) {
      for (const file of Object.keys(tsx.require.cache))
        if (file.startsWith(__dirname) && file !== __filename) delete tsx.require.cache[file];
      server = tsx.require('./server.ts', __filename);
      loaded = now;
    }
    return server.handle(req, res, next);
  } catch (error) {
    // a slip in a file of the demo is shown where the request was made, and is gone once the file is mended
    console.error(error);
    res.writeHead(500, { 'content-type': 'text/plain; charset=utf-8' }).end(String(error));
  }
};
