import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { isDeepStrictEqual } from 'node:util';

const oldestNode = '20.19';
/** npm's own list of what it installed. */
const installed = 'node_modules/.package-lock.json';
const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});

/** False when package.json was changed by hand: the lock file lags behind then. */
function isLocked() {
  const wanted = read('package.json');
  const locked = read('package-lock.json').packages?.[''];
  return ['dependencies', 'devDependencies'].every((kind) => isDeepStrictEqual(wanted[kind], locked?.[kind]));
}

/** True when every package of the lock file is there in the locked version. */
function isInstalled() {
  const there = read(installed).packages;
  return Object.entries(read('package-lock.json').packages).every(
    ([path, { version, optional }]) =>
      path === '' || optional || (there?.[path]?.version === version && existsSync(path)),
  );
}

/**
 * Goes to the project's folder and installs what is missing there. Scripts call this before they load anything
 * that isn't part of Node.
 */
export function prepare() {
  const { node } = process.versions;
  if (node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
    console.error(`This takes Node ${oldestNode} or newer, and runs in ${node}`);
    process.exit(1);
  }
  process.chdir(fileURLToPath(new URL('../..', import.meta.url)));
  const locked = isLocked();
  if (locked && isInstalled()) return;
  console.log('Installing packages, which takes a minute the first time …');
  // If npm's list is missing, an install was interrupted. The next one would take half-written packages for whole ones.
  const list = existsSync(installed) && readFileSync(installed);
  if (!list) rmSync('node_modules', { recursive: true, force: true });
  // npm would write into the same file, which copies of the folder made of hard links share.
  rmSync(installed, { force: true });
  const options = ['--loglevel=error', ...(locked ? ['--no-save'] : [])];
  try {
    execFileSync('npm', ['install', ...options], { stdio: ['ignore', 'ignore', 'inherit'] });
  } catch (error) {
    // Without network, for example, npm leaves the packages as they were.
    if (list) writeFileSync(installed, list);
    throw error;
  }
}
