const { existsSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

/** Writes something better into a package's source for phones; stops the build if what it knows is not there any more. */
module.exports = function teach(path, known, better) {
  const file = join(__dirname, '../node_modules', path);
  const source = existsSync(file) ? readFileSync(file, 'utf8') : '';
  if (source.includes(better)) return;
  if (!source.includes(known))
    throw new Error(
      `${path} has changed, and our mend of it no longer fits. Where scripts/ calls teach() for it, a comment tells what it is for: take it out if the package does that by itself now, else fit it to the new source.`,
    );
  const whole = `${file}.${process.pid}`; // another build may be reading
  writeFileSync(whole, source.replace(known, better));
  renameSync(whole, file);
};
