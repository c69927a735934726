import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

const runs = 5;
const person = 'Nora Fjellvikås';
/** The first subscription on that person's front page. */
const ownContent = 'Hesko Maks';

const showsText = (text) => document.body?.textContent.includes(text);
const showsTitle = (text) =>
  [...document.querySelectorAll('[role=heading]')].some(
    (title) => title.textContent === text && title.checkVisibility({ visibilityProperty: true }),
  );

/** Milliseconds from the page's start, or from the last click in it, until `shows` finds the text. */
async function timeUntil(page, shows, text, start = 'performance.timeOrigin') {
  const check = `(${shows})(${JSON.stringify(text)}) && performance.timeOrigin + performance.now()`;
  const moment = await page.waitForFunction(check, undefined, { polling: 'raf' });
  return (await moment.jsonValue()) - (await page.evaluate(start));
}

const noteClicks = () =>
  addEventListener(
    'click',
    ({ timeStamp }) => {
      top.clickedAt = performance.timeOrigin + timeStamp;
    },
    true,
  );

/** Milliseconds from a click to what it shows, looked for from before the click: a later look would add its own delay. */
async function timeAnswer(page, target, shows, text) {
  const [time] = await Promise.all([timeUntil(page, shows, text, 'clickedAt'), target.click()]);
  return time;
}

/** Bytes of code on their way to the page, and the service calls that it sent. */
const readTraffic = () => {
  const entries = performance.getEntriesByType('resource');
  const isBundled = ({ name }) =>
    [...document.querySelectorAll('script[defer]')].some(({ src }) => src === name);
  const sum = (scripts) => scripts.reduce((bytes, { encodedBodySize }) => bytes + encodedBodySize, 0);
  const calls = entries.map(({ name }) => name).filter((name) => name.includes('/api/'));
  return {
    bundle: sum(entries.filter(isBundled)),
    code: sum(entries.filter(({ name }) => name.endsWith('.js'))),
    calls: calls.length,
    repeated: calls.length - new Set(calls).size,
  };
};

/** True once the page has asked for nothing for a while: by then the answers are saved, too. */
const isQuiet = () => {
  const ends = performance.getEntriesByType('resource').map(({ responseEnd }) => responseEnd);
  return performance.now() - Math.max(...ends) > 2000;
};

/** A first login, later starts and a change of tab, in a browser that knows nothing yet. */
async function measureOnce(options, { app, empty }) {
  // A profile on disk, as customers have: it keeps the compiled code of a page that was opened twice.
  const profile = mkdtempSync(join(tmpdir(), 'veltrum-'));
  const context = await chromium.launchPersistentContext(profile, options);
  await context.addInitScript(noteClicks);
  const open = async (address) => {
    const page = await context.newPage();
    await page.goto(address, { waitUntil: 'commit' });
    return page;
  };
  try {
    const first = await open(app);
    await first.getByRole('button', { name: 'Logg inn', exact: true }).click();
    await first.frameLocator('dialog iframe').getByText(person).click();
    const login = await timeUntil(first, showsText, ownContent, 'clickedAt');
    await first.waitForFunction(isQuiet);
    await first.close();

    const second = await open(app);
    await timeUntil(second, showsText, ownContent);
    await second.waitForFunction(isQuiet);
    await second.close();

    const third = await open(app);
    const start = await timeUntil(third, showsText, ownContent);
    await third.waitForFunction(isQuiet);
    const traffic = await third.evaluate(readTraffic);
    const invoices = third.getByRole('tab', { name: 'Faktura' });
    const tab = await timeAnswer(third, invoices, showsText, 'Ubetalte fakturaer');
    await third.getByRole('tab', { name: 'Hjem' }).click();
    const usage = third.getByText('Forbruk', { exact: true }).filter({ visible: true }).first();
    const screen = await timeAnswer(third, usage, showsTitle, 'Forbruk');
    await third.close();

    // Like the app, the empty page is measured after the browser has opened it twice.
    const starts = [];
    for (let visit = 0; visit < 3; visit++) {
      const page = await open(empty);
      starts.push(await timeUntil(page, showsText, 'Hello'));
      await page.waitForTimeout(1000);
      await page.close();
    }
    return { login, start, tab, screen, yardstick: starts[2], ...traffic };
  } finally {
    await context.close();
    rmSync(profile, { recursive: true, force: true });
  }
}

const median = (values) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** The median of each figure; `addresses` are those of the app and of the empty page. */
export async function measure(executablePath, addresses) {
  const args = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  const options = { executablePath, args, viewport: { width: 390, height: 844 }, locale: 'nb-NO' };
  const results = [];
  for (let run = 0; run < runs; run++) results.push(await measureOnce(options, addresses));
  return Object.fromEntries(
    Object.keys(results[0]).map((figure) => [figure, median(results.map((result) => result[figure]))]),
  );
}
