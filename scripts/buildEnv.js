// The build settings, for tools that do not read the files by themselves: Gradle and CocoaPods ask too.
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { parseEnv } = require('node:util');

const files = ['.env', '.env.local'].map((file) => join(__dirname, '..', file));
const settings = files.filter(existsSync).map((file) => parseEnv(readFileSync(file, 'utf8')));
module.exports = Object.assign({}, ...settings, process.env);
