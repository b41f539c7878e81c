const { readFileSync, renameSync, writeFileSync } = require('node:fs');

/** Writes something better into a package's source for phones; stops the build if what it knows is not there any more. */
module.exports = function teach(path, known, better) {
  const file = require.resolve(path);
  const source = readFileSync(file, 'utf8');
  if (source.includes(better)) return;
  if (!source.includes(known)) throw new Error(`${path} works in another way now`);
  const whole = `${file}.${process.pid}`; // another build may be reading
  writeFileSync(whole, source.replace(known, better));
  renameSync(whole, file);
};
