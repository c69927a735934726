const { readdirSync, readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');

const source = resolve(__dirname, '../../src');
let texts;

/** What the app's files hold, without the tests. */
function readSources() {
  texts ??= readdirSync(source, { recursive: true })
    .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
    .map((name) => readFileSync(join(source, name), 'utf8'));
  return texts;
}

module.exports = { readSources };
