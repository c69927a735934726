const { readFileSync } = require('node:fs');
const { dirname, join, relative, resolve } = require('node:path');
const { findUsedNames } = require('./findUsedNames');
const { writeGenerated } = require('./writeGenerated');

const root = resolve(__dirname, '../..');
const folder = join(root, '.build/operations');
const entryFiles = { '@/api-client': 'index.ts', '@/api-client/second': 'second/index.ts' };

const operation = /^export const \{([^}]+)\} =\s+(?:read|write)<?[^;]*;$/gm;
const list = /^export \* from '(.+)';$/gm;
/** What a table of operations has besides them: types, comments, and the two functions that make operations. */
const rest = /^(?:(?:import|export) type [^;]*;|import \{ (?:read|write) \} from '.+';|\/\/.*)$/gm;

/** The statements of all tables that a file leads to, with the names that each exports. */
function listOperations(file) {
  const text = readFileSync(file, 'utf8');
  const [unknown] = text.replace(operation, '').replace(list, '').replace(rest, '').trim().split('\n');
  if (unknown)
    throw new Error(
      `${relative(root, file)} may only hold operations and lists of them, or a release would lack this: ${unknown}`,
    );
  return [
    ...[...text.matchAll(list)].flatMap(([, path]) => listOperations(join(dirname(file), `${path}.ts`))),
    ...[...text.matchAll(operation)].map(([statement, names]) => ({ statement, names: names.match(/\w+/g) })),
  ];
}

/**
 * Writes the API client's entry files without the operations that nobody uses: nine in ten, which a device would
 * read at each start. With all of them, a start takes 15 % longer in Hermes, the phone's engine. Returns the written
 * file for each module.
 */
async function writeUsedOperations() {
  const files = Object.entries(entryFiles).map(async ([module, path]) => {
    const operations = listOperations(join(root, 'src/api-client', path));
    const names = operations.flatMap((one) => one.names);
    const used = await findUsedNames(module, names);
    const statements = operations
      .filter((one) => one.names.some((name) => used.has(name)))
      .map(({ statement }) => statement);
    const imports = ['read', 'write'].map((kind) => `import { ${kind} } from '@/api-client/scheme/${kind}';`);
    const file = join(folder, path.replace('/', '-'));
    writeGenerated(file, [...imports, ...statements, ''].join('\n'));
    return [module, file];
  });
  return Object.fromEntries(await Promise.all(files));
}

module.exports = { writeUsedOperations };
