import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
/** Chromium without windows, which plays a flow in less than half the processor time. */
const lightName = 'chromium-headless-shell';
const macApps = ['Google Chrome', 'Chromium'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

function findOnPath(...wanted) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return wanted.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}
const find = () => findOnPath(...names) ?? macApps.find(existsSync);

const canInstall = existsSync('/etc/debian_version') && process.getuid?.() === 0;

async function install(...packages) {
  console.log(`Installing ${packages[0]} …`);
  const apt = (...args) =>
    promisify(execFile)('apt-get', ['-qq', '-o', 'DPkg::Lock::Timeout=120', ...args], {
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      maxBuffer: Number.POSITIVE_INFINITY,
    });
  await apt('update');
  await apt('install', '-y', '--no-install-recommends', ...packages);
}

function getChosen() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names no file: ${chosen}`);
  return chosen;
}

/** The machine's Chromium or Chrome. If there is none, it is installed where `apt-get` can do that. */
export async function findBrowser() {
  const found = getChosen() ?? find();
  if (found) return found;
  if (canInstall) await install('chromium', 'fonts-liberation');
  const installed = find();
  if (installed) return installed;
  throw new Error(
    'The browser flows need Chromium or Google Chrome: install one, or set CHROMIUM_PATH to it.',
  );
}

/** The browser that needs the least processor time, for many pages side by side. */
export async function findLightBrowser() {
  const found = getChosen() ?? findOnPath(lightName);
  if (found) return found;
  // If this fails, another browser will do, only slower.
  if (canInstall)
    await install(lightName, 'chromium', 'fonts-liberation').catch((error) => console.log(error.message));
  return findOnPath(lightName) ?? findBrowser();
}
