// A module has a list of those it needs, and asks for `list[2]`. In an export the number of that module takes its place,
// and the list goes: less to download, and nothing to look up.

/** The list's name. Metro refuses a source that holds it: wherever it stands, the list is meant. */
const LIST = '_$ids';
const asked = /_\$ids(?:\[(\d+)\]|\.paths\b)/g;
/** A module as Metro writes it: `__d(function (…, list) {…}, id, list);` */
const modules = /^__d\((?:(?!\n__d\()[^])*?,\d+(,(\[[^[\]]*\]|{[^()]*}))\);$/gm;

/** A script that has a map of its sources keeps its columns. */
function writeIds(script, hasMap) {
  if (!script.includes(LIST)) return script;
  const fill = (text, old) => (hasMap ? text.padEnd(old.length) : text);
  return script.replace(modules, (module, end, list) => {
    const ids = JSON.parse(list);
    const written = module.replace(asked, (old, place) => {
      if (place) return fill(String(ids[place]), old);
      return ids.paths ? old : fill('void 0', old); // where a script that loads later is found
    });
    const isUnused = written.split(LIST).length === 2; // it only stands among the function's parameters
    if (!isUnused) return written;
    return written.replace(`,${LIST})`, (old) => fill(')', old)).replace(`${end});`, ');');
  });
}

module.exports = { LIST, writeIds };
