// What `import()` becomes in the app: Expo's own, after the shared scripts that the module needs (see sharedScripts.js).
const importNow = require('expo/internal/async-require-module');

function importLater(id, paths, name) {
  const { files, uses } = globalThis.sharedScripts ?? {};
  if (!uses?.[id]) return importNow(id, paths, name);
  const scripts = uses[id].map((place) => files[place]);
  if (paths?.[id]) scripts.push(paths[id]);
  return Promise.all(scripts.map((script) => globalThis.__loadBundleAsync(script))).then(() =>
    importNow(id, paths, name),
  );
}

module.exports = Object.assign(importLater, importNow);
