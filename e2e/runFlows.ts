import { mkdirSync, rmSync } from 'node:fs';
import { type Browser, chromium } from 'playwright-core';
import { type Flow, flows } from './flow';
import { makePlay } from './makePlay';
import { openPhonePage } from './phonePage';

const pictures = '.build/flows';
const sideBySide = 5;
const longestWait = 15_000;
const longestFlow = 90_000;

export interface Options {
  /** Path of the Chromium to use. */
  browser: string;
  origin: string;
  /** Only flows whose name holds this text. */
  filter?: string;
}

export async function runFlows({ browser: executablePath, origin, filter = '' }: Options) {
  rmSync(pictures, { recursive: true, force: true });
  mkdirSync(pictures, { recursive: true });
  const chosen = flows.filter(({ name }) => name.toLowerCase().includes(filter.toLowerCase()));
  const waiting = [...chosen];
  const failures: string[] = [];
  // A step that a flow forgot to wait for fails outside of it.
  const onStray = (error: unknown) =>
    failures.push(`A step that nobody waited for failed\n${describe(error)}`);
  process.on('unhandledRejection', onStray);
  const args = ['--disable-quic', ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])];
  const browser = await chromium.launch({ executablePath, args });
  try {
    const playNext = async (): Promise<void> => {
      const flow = waiting.shift();
      if (!flow) return;
      const failure = await playFlow(browser, origin, flow);
      if (failure) failures.push(failure);
      return playNext();
    };
    await Promise.all(Array.from({ length: sideBySide }, playNext));
  } finally {
    await browser.close();
    process.off('unhandledRejection', onStray);
  }
  const failed = failures.length;
  return { passed: Math.max(chosen.length - failed, 0), failed, output: failures.join('\n\n') };
}

/** Gives what went wrong, or nothing. */
async function playFlow(browser: Browser, origin: string, { name, play, device }: Flow) {
  const record = { name: 'device', value: JSON.stringify(device) };
  const context = await browser.newContext({
    baseURL: origin,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'nb-NO',
    storageState: { cookies: [], origins: [{ origin, localStorage: [record] }] },
  });
  context.setDefaultTimeout(longestWait);
  const phone = await openPhonePage(context, origin);
  const page = await context.newPage();
  const crashes: string[] = [];
  page.on('pageerror', (error) => crashes.push(describe(error)));

  let timer: NodeJS.Timeout | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Not done after ${longestFlow / 1000} s`)), longestFlow);
  });
  try {
    const played = play(makePlay(page, phone));
    await Promise.race([played, tooLate]);
    if (crashes.length) throw new Error(`The page reported errors:\n${crashes.join('\n')}`);
  } catch (error) {
    const picture = `${pictures}/${name.replace(/[^\p{L}\d]+/gu, '-')}.png`;
    const isPictured = await page.screenshot({ path: picture }).then(
      () => true,
      () => false,
    );
    const notes = [
      describe(error),
      ...crashes.slice(0, 3),
      ...(isPictured ? [`Screenshot: ${picture}`] : []),
    ];
    return [`✗ ${name}`, ...notes].join('\n');
  } finally {
    clearTimeout(timer);
    await context.close();
  }
}

const describe = (error: unknown) =>
  error instanceof Error ? (error.stack ?? error.message) : String(error);
