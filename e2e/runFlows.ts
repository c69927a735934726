import { AsyncLocalStorage } from 'node:async_hooks';
import { mkdirSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { setImmediate } from 'node:timers/promises';
import { type Browser, chromium } from 'playwright-core';
import { type Flow, flows } from './flow';
import { makePlay } from './makePlay';
import { openPhonePage } from './phonePage';

const pictures = '.build/flows';
// A browser at work keeps two processors busy.
const sideBySide = Math.max(2, Math.floor(availableParallelism() / 2));
// CI may run on a busy machine, where everything takes longer.
const slowdown = process.env.CI ? 4 : 1;
const longestWait = slowdown * 15_000;
const longestFlow = slowdown * 90_000;
/** If more flows fail, the cause isn't a busy machine, and none is repeated. */
const mostRepeats = 10;

/** The problems of the running flow. A rejected promise that nobody awaits is added to the flow it belongs to. */
const problemsOfFlow = new AsyncLocalStorage<string[]>();

export interface Options {
  /** Path of the Chromium to use. */
  browser: string;
  origin: string;
  /** Only flows whose name holds this text, or that look at the screen of this name. */
  filter?: string;
}

/** Plays the flows side by side, and those that fail once more, each by itself. */
export async function runFlows({ browser: executablePath, origin, filter = '' }: Options) {
  rmSync(pictures, { recursive: true, force: true });
  mkdirSync(pictures, { recursive: true });
  const chosen = flows.filter(
    ({ name, screens }) => name.toLowerCase().includes(filter.toLowerCase()) || screens?.includes(filter),
  );
  if (!chosen.length) throw new Error(`No flow's name holds "${filter}", and no screen has this name`);
  const waiting = [...chosen];
  const failures = new Map<Flow, string>();
  const notes: string[] = [];
  const noteRejection = (error: unknown) =>
    problemsOfFlow.getStore()?.push(`A step that nobody waited for failed\n${describe(error)}`);
  process.on('unhandledRejection', noteRejection);
  const args = ['--disable-quic', ...(process.getuid?.() === 0 ? ['--no-sandbox'] : [])];
  const browser = await chromium.launch({ executablePath, args });
  try {
    const playNext = async (): Promise<void> => {
      const flow = waiting.shift();
      if (!flow) return;
      const failure = await playFlow(browser, origin, flow);
      if (failure) failures.set(flow, failure);
      return playNext();
    };
    await Promise.all(Array.from({ length: sideBySide }, playNext));

    const isWorthRepeating = chosen.length > 1 && failures.size <= mostRepeats;
    for (const [flow, first] of isWorthRepeating ? failures : []) {
      const second = await playFlow(browser, origin, flow);
      if (second) failures.set(flow, second);
      else {
        failures.delete(flow);
        notes.push(`! Failed beside others, passed by itself: ${first}`);
      }
    }
  } finally {
    await browser.close();
    process.off('unhandledRejection', noteRejection);
  }
  return {
    passed: chosen.length - failures.size,
    failed: failures.size,
    output: [...failures.values()].map((failure) => `✗ ${failure}`).join('\n\n'),
    notes: notes.join('\n\n'),
  };
}

/** Returns what went wrong, or undefined. */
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
  const problems: string[] = [];
  page.on('pageerror', (error) => problems.push(`The page reported an error\n${describe(error)}`));

  let timer: NodeJS.Timeout | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Not done after ${longestFlow / 1000} s`)), longestFlow);
  });
  try {
    const played = problemsOfFlow.run(problems, () => play(makePlay(page, phone)));
    await Promise.race([played, tooLate]);
  } catch (error) {
    problems.unshift(describe(error));
  }
  clearTimeout(timer);
  const reported = problems.slice(0, 4);
  if (reported.length) {
    const picture = `${pictures}/${name.replace(/[^\p{L}\d]+/gu, '-')}.png`;
    await page.screenshot({ path: picture }).then(
      () => reported.push(`Screenshot: ${picture}`),
      () => {},
    );
  }
  await context.close();
  // A step that wasn't awaited fails when the page closes. The flow must not pass then.
  await setImmediate();
  if (!reported.length) reported.push(...problems);
  return reported.length ? [name, ...reported].join('\n') : undefined;
}

const describe = (error: unknown) =>
  error instanceof Error ? (error.stack ?? error.message) : String(error);
