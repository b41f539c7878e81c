// In a browser, Expo puts whatever two late scripts have in common into one that loads before the first screen. Here
// the late scripts bring it along: what many of them need in a file of its own, the rest beside each.
const { createHash } = require('node:crypto');
const { writeIds } = require('./moduleIds');

/** Below this many characters a file of its own costs more than a second copy. */
const SMALL = 30_000;

const isScript = (name) => (artifact) =>
  artifact.type === 'js' && artifact.filename.includes(`/${name}-`);
const idOf = (text) => Number(/,(\d+),(\[[^[\]]*\]|{[^()]*})\);$/.exec(text)?.[1]);

/** Finds out, for each module that `import()` loads, which shared ones it needs. */
function findNeeds(graph, shared, idFor) {
  const needs = new Map();
  for (const module of graph.dependencies.values())
    for (const { data, absolutePath } of module.dependencies.values())
      if (data.data.asyncType && absolutePath) needs.set(absolutePath, new Set());
  for (const [start, found] of needs) {
    const [seen, open] = [new Set([start]), [start]];
    for (let path = open.pop(); path; path = open.pop()) {
      if (shared.has(idFor(path))) found.add(idFor(path));
      for (const { data, absolutePath } of graph.dependencies.get(path).dependencies.values())
        if (absolutePath && !data.data.asyncType && !seen.has(absolutePath)) {
          seen.add(absolutePath);
          open.push(absolutePath);
        }
    }
  }
  return new Map([...needs].flatMap(([path, ids]) => (ids.size ? [[idFor(path), ids]] : [])));
}

function splitShared(artifacts, graph, idFor) {
  const common = artifacts.find(isScript('__common'));
  const runtime = artifacts.find(isScript('__expo-metro-runtime'));
  if (!common || !runtime) return artifacts;

  // a module keeps its licence, and with it some line ends
  const modules = common.source
    .split(/\n(?=__d\(|\/\/# )/)
    .filter((each) => each.startsWith('__d('));
  const shared = new Map(modules.map((module) => [idOf(module.trimEnd()), module]));
  if (shared.has(NaN)) throw new Error('The shared script has a form that is not known here');
  const needs = findNeeds(graph, shared, idFor);

  const added = new Map();
  const address = (name, source) => {
    const hash = createHash('md5').update(source).digest('hex').slice(0, 12);
    const filename = common.filename.replace(/[^/]+$/, `${name}-${hash}.js`);
    const metadata = { ...common.metadata, isAsync: true, requires: [], modulePaths: [] };
    added.set(filename, { ...common, filename, source, metadata });
    return `/${filename}`;
  };
  /** Modules that the same imports need. */
  const groups = new Map();
  for (const [id, line] of shared) {
    const users = [...needs].filter(([, ids]) => ids.has(id)).map(([user]) => user);
    groups.set(String(users), [...(groups.get(String(users)) ?? []), line]);
  }
  /** By import: where its shared scripts stand in `files`. */
  const uses = Object.fromEntries([...needs.keys()].map((user) => [user, []]));
  const files = [];
  const beside = new Map();
  for (const [users, group] of groups) {
    const source = group.join('\n');
    const isLarge = source.length > SMALL;
    const place = isLarge && files.push(address('shared', source)) - 1;
    for (const user of users.split(',').filter(Boolean))
      if (isLarge) uses[user].push(place);
      else beside.set(user, [...(beside.get(user) ?? []), source]);
  }
  for (const [user, sources] of beside)
    uses[user].push(files.push(address('beside', sources.join('\n'))) - 1);

  const source = `globalThis.sharedScripts=${JSON.stringify({ files, uses })};\n${runtime.source}`;
  const hash = createHash('md5').update(source).digest('hex').slice(0, 12);
  const filename = runtime.filename.replace(/-\w+\.js$/, `-${hash}.js`);
  const others = artifacts.filter(
    (each) => !each.filename.includes('/__common-') && each !== runtime,
  );
  for (const { metadata } of others)
    metadata.requires = metadata.requires
      ?.filter((name) => name !== common.filename)
      .map((name) => (name === runtime.filename ? filename : name));
  return [{ ...runtime, source, filename }, ...others, ...added.values()];
}

/** Eight letters tell two versions of a script apart, and the first scripts name hundreds of others. */
const shortenNames = (text) =>
  text.replace(/(static\/js\/web\/[^"'\s]+-[\da-f]{8})[\da-f]+(?=\.js)/g, '$1');

/** Every module was made short by itself. The same short names in all of them pack better. */
async function packEntry(artifacts, { minifierPath, minifierConfig }) {
  const entry = artifacts.find(
    ({ type, metadata }) => type === 'js' && metadata.requires?.length && !metadata.isAsync,
  );
  const config = { ...minifierConfig, compress: false };
  entry.source = (await require(minifierPath)({ code: entry.source, config })).code;
}

/** For an export of the browser's app; everything else stays as it is. */
module.exports = (config) => {
  const serialize = config.serializer.customSerializer;
  const serializeSplit = async (entry, preModules, graph, options) => {
    const result = await serialize(entry, preModules, graph, options);
    const { platform, customTransformOptions } = graph.transformOptions;
    if (platform !== 'web' || !result.artifacts) return result;
    const context = { platform, environment: customTransformOptions?.environment ?? 'client' };
    const idFor = (path) => options.createModuleId(path, context);
    const artifacts = splitShared(result.artifacts, graph, idFor);
    const hasMap = artifacts.some(({ type }) => type === 'map');
    for (const each of artifacts) {
      each.filename = shortenNames(each.filename);
      each.metadata.requires = each.metadata.requires?.map(shortenNames);
      if (each.type === 'js') each.source = writeIds(shortenNames(each.source), hasMap);
    }
    if (!hasMap) await packEntry(artifacts, config.transformer);
    return { ...result, artifacts };
  };
  config.serializer.customSerializer = Object.assign(serializeSplit, serialize);
  config.transformer.asyncRequireModulePath = require.resolve('./importLater');
};
