const { readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');
const { readSources } = require('./readSources');
const { writeGenerated } = require('./writeGenerated');

const source = resolve(__dirname, '../../src');
const folder = resolve(__dirname, '../../.build/operations');
const faces = { '@/api-client': 'index.ts', '@/api-client/second': 'second/index.ts' };
const wordsOf = (text) => text.match(/\w+/g) ?? [];

/** Every statement of the tables that a file of `export * from …` lines leads to, with the names it exports. */
function listOperations(file) {
  const text = readFileSync(file, 'utf8');
  const further = [...text.matchAll(/^export \* from '(.+)';$/gm)].flatMap(([, path]) =>
    listOperations(join(dirname(file), `${path}.ts`)),
  );
  const own = text.split(/^(?=export )/m).flatMap((statement) => {
    const [, names] = /^export const \{([^}]+)\}/.exec(statement) ?? [];
    return names ? [{ statement: statement.trim(), names: wordsOf(names) }] : [];
  });
  return [...further, ...own];
}

/**
 * Writes the service API's faces without the operations that nobody uses: nine in ten, which a device would read at
 * each start. Gives the file that stands in for each face.
 */
function writeUsedOperations() {
  return Object.fromEntries(
    Object.entries(faces).map(([face, path]) => {
      const callers = readSources().filter((text) => text.includes(`'${face}'`));
      const mentioned = new Set(callers.flatMap(wordsOf));
      const used = listOperations(join(source, 'api-client', path))
        .filter(({ names }) => names.some((name) => mentioned.has(name)))
        .map(({ statement }) => statement);
      const imports = ['read', 'write'].map(
        (kind) => `import { ${kind} } from '@/api-client/scheme/${kind}';`,
      );
      const file = join(folder, path.replace('/', '-'));
      writeGenerated(file, [...imports, ...used, ''].join('\n'));
      return [face, file];
    }),
  );
}

module.exports = { writeUsedOperations };
