const { readdirSync, readFileSync } = require('node:fs');
const { join, relative, resolve } = require('node:path');
const { build } = require('esbuild');

const root = resolve(__dirname, '../..');
const useOf = (name) => `use(${JSON.stringify(name)})`;

/**
 * Which exports of a module the app uses. A bundler finds them, as it knows every form of import. Throws where an
 * import would bring the whole module into a release.
 */
async function findUsedNames(module, names, { source = join(root, 'src') } = {}) {
  const standIn = names
    .map((name, at) => `const _${at} = /* @__PURE__ */ ${useOf(name)}; export { _${at} as ${name} };`)
    .join('\n');
  const plugin = {
    name: 'used-names',
    setup({ onResolve, onLoad }) {
      onResolve({ filter: /./ }, ({ path, kind, importer }) => {
        if (importer === '<stdin>') return undefined;
        if (path !== module) return { external: true };
        if (kind === 'import-statement') return { path, namespace: 'stand-in' };
        return { errors: [{ text: `Import what you use of '${module}' at the top of the file` }] };
      });
      onLoad({ filter: /./, namespace: 'stand-in' }, () => ({ contents: standIn }));
    },
  };
  const findIn = async (files) => {
    const contents = files.map((file, at) => `export * as _${at} from ${JSON.stringify(file)};`).join('\n');
    const options = { bundle: true, write: false, format: 'esm', jsx: 'automatic', logLevel: 'silent' };
    const stdin = { contents, resolveDir: root };
    const { outputFiles } = await build({ ...options, stdin, plugins: [plugin] });
    return new Set(names.filter((name) => outputFiles[0].text.includes(useOf(name))));
  };
  // Zod exports all of itself once more as `z`, so whoever uses that needs the whole module.
  const isWhole = (used) => used.size === names.length || used.has('z');

  const callers = readdirSync(source, { recursive: true })
    .filter((name) => /(?<!\.test|\.d)\.tsx?$/.test(name))
    .map((name) => join(source, name))
    .filter((file) => readFileSync(file, 'utf8').includes(module));
  const used = await findIn(callers);
  if (!isWhole(used)) return used;
  for (const file of callers)
    if (isWhole(await findIn([file])))
      throw new Error(`${relative(root, file)} uses '${module}' as a whole: use its members by their names`);
  throw new Error(`The app uses all of '${module}'`);
}

module.exports = { findUsedNames };
