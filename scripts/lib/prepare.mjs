import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** npm's own list of what it installed. */
const installed = 'node_modules/.package-lock.json';
const readPackages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** True when every package of the lock file is there in the locked version. */
function isInstalled() {
  const there = readPackages(installed);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || optional || (there[path]?.version === version && existsSync(path)),
  );
}

/**
 * Goes to the project's folder and installs what is missing there. Scripts call this before they load anything
 * that isn't part of Node.
 */
export function prepare() {
  process.chdir(fileURLToPath(new URL('../..', import.meta.url)));
  if (isInstalled()) return;
  console.log('Installing packages …');
  const isFirst = !existsSync('node_modules');
  // npm writes into the list, which copies of the folder made of hard links share.
  rmSync(installed, { force: true });
  const command = isFirst ? ['ci'] : ['install', '--no-save'];
  execFileSync('npm', [...command, '--loglevel=error'], { stdio: ['ignore', 'ignore', 'inherit'] });
}
