const { readdirSync, readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const { buildSync } = require('esbuild');
const { writeGenerated } = require('./writeGenerated');

const source = resolve(__dirname, '../../src');
const file = resolve(__dirname, '../../.build/zod.js');

/** Writes zod as one module with only what the app uses: a quarter of it. Gives the file that stands in for it. */
function writeLeanZod() {
  const files = readdirSync(source, { recursive: true }).filter((name) => /(?<!\.test)\.tsx?$/.test(name));
  const texts = files.map((name) => readFileSync(join(source, name), 'utf8'));
  const users = texts.filter((text) => text.includes("from 'zod/mini';"));
  // Members of the whole library, or names that are imported one by one.
  const names = /(?<=\bz\s*\.\s*)\w+|(?<=^import \{[^}]*)\b\w+(?=[^}]*\} from 'zod\/mini';)/gm;
  const mentioned = new Set(users.flatMap((text) => text.match(names) ?? []));
  const used = Object.keys(require('zod/mini')).filter((name) => mentioned.has(name));
  const contents = `export { ${used.join(', ')} } from 'zod/mini';`;
  const { outputFiles } = buildSync({
    stdin: { contents, resolveDir: __dirname },
    bundle: true,
    format: 'esm',
    write: false,
  });
  writeGenerated(file, outputFiles[0].text);
  return { 'zod/mini': file };
}

module.exports = { writeLeanZod };
