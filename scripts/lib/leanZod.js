const { resolve } = require('node:path');
const { buildSync } = require('esbuild');
const { readSources } = require('./readSources');
const { writeGenerated } = require('./writeGenerated');

const file = resolve(__dirname, '../../.build/zod.js');

/** Writes zod as one module with only what the app uses: a quarter of it. Gives the file that stands in for it. */
function writeLeanZod() {
  const users = readSources().filter((text) => text.includes("from 'zod/mini';"));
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
