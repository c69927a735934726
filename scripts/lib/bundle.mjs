import { readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { build, context } from 'esbuild';

const shared = {
  bundle: true,
  format: 'esm',
  sourcemap: 'linked',
  logLevel: 'warning',
  // Modules shared with the app are used in their browser version.
  resolveExtensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  alias: { 'react-native': 'react-native-web' },
};

const node = {
  ...shared,
  platform: 'node',
  target: 'node20',
  external: ['playwright-core', 'esbuild'],
  banner: {
    js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);",
  },
};

const operator = { ...node, entryPoints: ['local/operator/server.ts'], outfile: '.build/operator.mjs' };

const phonePage = {
  ...shared,
  entryPoints: ['local/phone/index.html', 'local/phone/phone.tsx', 'local/phone/phone.css'],
  outdir: '.build/phone',
  loader: { '.html': 'copy' },
  jsx: 'automatic',
  minify: true,
  define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false' },
};

const load = (file) => import(pathToFileURL(file).href);

/** Gives what `local/operator/server.ts` exports. */
export async function buildOperator() {
  await Promise.all([build(operator), build(phonePage)]);
  return load(operator.outfile);
}

/** The same, built again after every change. */
export async function watchOperator() {
  for (const options of [operator, phonePage]) {
    const watched = await context(options);
    await watched.rebuild();
    await watched.watch();
  }
  return load(operator.outfile);
}

/** Gives what `e2e/runFlows.ts` exports, with every flow file in it. */
export async function buildFlows() {
  const flows = readdirSync('e2e').filter((name) => name.endsWith('.flow.ts'));
  const contents = [...flows.map((name) => `import './${name}';`), "export * from './runFlows';"].join('\n');
  const outfile = '.build/flows.mjs';
  await build({ ...node, stdin: { contents, resolveDir: 'e2e' }, outfile });
  process.setSourceMapsEnabled(true);
  return load(outfile);
}
