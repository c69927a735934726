import { createHash } from 'node:crypto';
import {
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { writeLicences } from './licenses.mjs';
import { runTool } from './run.mjs';

const builds = '.build/web';
const settings = [
  'app.config.js',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package-lock.json',
];
const sources = [
  'src',
  'assets',
  'public',
  'index.ts',
  'scripts/lib',
  // Expo reads settings from these files too.
  ...['', '.local', '.production', '.production.local'].map((name) => `.env${name}`),
  ...settings,
];
const keptBuilds = 4;
/** In kB, compressed. */
const largestStart = 500;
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
  for (const name of [...finished.slice(keptBuilds), ...abandoned])
    rmSync(join(builds, name), { recursive: true, force: true });
}

const webBuild = {
  CI: '1',
  // Live bindings cost a function for each export. The app can do without them: no export changes after its module has
  // run, and no two modules import each other.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
};

/** `git clean -e node_modules` leaves the pictures of packages, which lie in a folder of that name in the build. */
const isFinished = (folder) => existsSync(join(folder, 'index.html'));

/** Exports a web app, with a compressed copy of each code file, as a public server would have it. */
export async function exportForWeb(folder, root = '.') {
  const path = relative(root, folder);
  const { ok, output } = await runTool('expo', ['export', '-p', 'web', '--output-dir', path, root], webBuild);
  if (!ok) {
    rmSync(folder, { recursive: true, force: true });
    throw new Error(output);
  }
  const code = [...filesIn(folder)].filter((file) => file.endsWith('.js'));
  await Promise.all(
    code.map(async (file) => {
      const text = compileHint + (await readFile(file, 'utf8'));
      await writeFile(file, text);
      await writeFile(`${file}.br`, await promisify(brotliCompress)(text));
    }),
  );
}

/** The front page is what most people see first, so its code is loaded together with the start bundle. */
function preloadFrontPage(folder) {
  const file = [...filesIn(folder)].find((path) => /\/PersonalOverview-\w+\.js$/.test(path));
  if (!file) throw new Error('The front page has no code of its own to preload');
  const page = join(folder, 'index.html');
  const link = `<link rel="preload" as="script" href="/${relative(folder, file)}" />`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `  ${link}\n  </head>`));
}

function checkStartSize(folder) {
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)" defer>/g);
  const sizes = [...scripts].map(([, address]) => statSync(join(folder, `${address}.br`)).size);
  const size = Math.ceil(sizes.reduce((sum, one) => sum + one, 0) / 1000);
  if (size > largestStart)
    throw new Error(`The start bundle has ${size} kB compressed, and ${largestStart} kB is the most.
It holds what src/app imports, and what two of the chunks share that src/framework/navigation/screens.ts loads.
Find the import that came last, and fetch what isn't needed at the start by import(), as heavyKind() does.`);
}

/**
 * Builds the app for the browser, unless this very state of the sources was built before. Each state has a
 * folder of its own, so that builds side by side don't mix. Throws with the tool's output.
 */
export async function exportWebApp() {
  writeLicences();
  const state = hashSources();
  const folder = join(builds, state);
  if (isFinished(folder)) {
    utimesSync(folder, new Date(), new Date());
    return folder;
  }
  const unfinished = `${folder}.${process.pid}`;
  await exportForWeb(unfinished);
  try {
    preloadFrontPage(unfinished);
    checkStartSize(unfinished);
  } catch (error) {
    rmSync(unfinished, { recursive: true, force: true });
    throw error;
  }
  // The sources changed during the build, so it is used this time but not kept.
  if (hashSources() !== state) return unfinished;
  if (isFinished(folder)) rmSync(unfinished, { recursive: true, force: true });
  else {
    rmSync(folder, { recursive: true, force: true });
    renameSync(unfinished, folder);
  }
  removeOldBuilds();
  return folder;
}
