import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, relative } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { writeLicences } from './licenses.mjs';
import { runTool } from './run.mjs';
import { splitStart } from './splitStart.mjs';

const builds = '.build/web';
const settings = ['app.json', 'babel.config.js', 'metro.config.js', 'tsconfig.json', 'package-lock.json'];
const sources = [
  'src',
  'assets',
  'public',
  'index.ts',
  'scripts/lib/exportApp.mjs',
  'scripts/lib/finishedIcons.js',
  'scripts/lib/leanZod.js',
  'scripts/lib/packedTexts.js',
  'scripts/lib/readSources.js',
  'scripts/lib/splitStart.mjs',
  'scripts/lib/usedOperations.js',
  // Where Expo finds addresses beside the environment.
  ...['', '.local', '.production', '.production.local'].map((name) => `.env${name}`),
  ...settings,
];
const kept = 4;
/** Has a browser compile all functions of a file at once and keep them, not each anew at its first call. */
const compileHint = '//# allFunctionsCalledOnLoad\n';

function* filesIn(path) {
  if (!existsSync(path)) return;
  if (!statSync(path).isDirectory()) yield path;
  else for (const name of readdirSync(path).sort()) yield* filesIn(join(path, name));
}

function hashSources() {
  const addresses = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const hash = createHash('sha256').update(JSON.stringify(addresses.sort()));
  for (const file of sources.flatMap((path) => [...filesIn(path)]))
    if (!/\.test\.tsx?$/.test(file)) hash.update(file).update('\0').update(readFileSync(file)).update('\0');
  return hash.digest('hex').slice(0, 12);
}

const isRunning = (pid) => {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
};

/** Unfinished builds are named after the process at work on them. */
function removeOldBuilds() {
  const age = (name) => statSync(join(builds, name)).mtimeMs;
  const names = readdirSync(builds);
  const finished = names.filter((name) => !name.includes('.')).sort((a, b) => age(b) - age(a));
  const abandoned = names.filter((name) => name.includes('.') && !isRunning(Number(name.split('.')[1])));
  for (const name of [...finished.slice(kept), ...abandoned])
    rmSync(join(builds, name), { recursive: true, force: true });
}

const webBuild = {
  CI: '1',
  // Exports that can change after their module has run cost a function each. None do, and no modules wait for each other.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

/**
 * Exports a web app and lays the smallest form of its code beside it, as a server in the open would have it. Before
 * that, `arrange` may change the files.
 */
export async function exportForWeb(folder, { root = '.', arrange } = {}) {
  const path = relative(root, folder);
  const { ok, output } = await runTool('expo', ['export', '-p', 'web', '--output-dir', path, root], webBuild);
  if (!ok) {
    rmSync(folder, { recursive: true, force: true });
    throw new Error(output);
  }
  await arrange?.(folder);
  const code = [...filesIn(folder)].filter((file) => file.endsWith('.js'));
  await Promise.all(
    code.map(async (file) => {
      const text = compileHint + (await readFile(file, 'utf8'));
      await writeFile(file, text);
      await writeFile(`${file}.br`, await promisify(brotliCompress)(text));
    }),
  );
}

/** Whoever opens the app sees this screen's code used next, so it comes beside the start bundle. */
function preloadFrontPage(folder, html) {
  const file = [...filesIn(folder)].find((path) => /\/PersonalOverview-\w+\.js$/.test(path));
  if (!file) throw new Error('The front page has no code of its own to preload');
  const link = `<link rel="preload" as="script" href="/${relative(folder, file)}" />`;
  return html.replace('</head>', `  ${link}\n  </head>`);
}

/** Of the page's scripts the first loads modules, the last is the start bundle, and those between only define some. */
async function runLibrariesFirst(folder, html) {
  const tags = /<script src="([^"]+)" defer><\/script>/g;
  const [runtime, ...shared] = [...html.matchAll(tags)].map(([, address]) => address);
  const start = shared.pop();
  if (!start) throw new Error('The page has no start bundle');

  const save = async (name, code) => {
    const hash = createHash('sha256').update(code).digest('hex').slice(0, 32);
    const address = `${dirname(start)}/${name}-${hash}.js`;
    await writeFile(join(folder, address), code);
    return address;
  };
  const { libraries, app } = splitStart(await readFile(join(folder, start), 'utf8'));
  await rm(join(folder, start));
  const addresses = [runtime, await save('libraries', libraries), ...shared, await save('start', app)];
  const scripts = addresses.map((address) => `<script src="${address}" defer></script>`);
  return html.replace(tags, '').replace('</body>', `${scripts.join('')}</body>`);
}

async function arrangeStart(folder) {
  const page = join(folder, 'index.html');
  const html = preloadFrontPage(folder, await readFile(page, 'utf8'));
  await writeFile(page, await runLibrariesFirst(folder, html));
}

/**
 * Builds the app for the browser, unless this very state of the sources was built before. Each state has a
 * folder of its own, so that builds side by side don't mix. Throws with the tool's output.
 */
export async function exportWebApp() {
  writeLicences();
  const state = hashSources();
  const folder = join(builds, state);
  if (existsSync(folder)) {
    utimesSync(folder, new Date(), new Date());
    return folder;
  }
  const unfinished = `${folder}.${process.pid}`;
  await exportForWeb(unfinished, { arrange: arrangeStart });
  // Sources that changed meanwhile made a mixture, which is good for this once.
  if (hashSources() !== state) return unfinished;
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  removeOldBuilds();
  return folder;
}
