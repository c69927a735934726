import type { Page, Request } from 'playwright-core';

/** Runs in the page: whether the screen in view shows more than the bars around it, and nothing loads any more. */
function isAtRest() {
  const inSight = { visibilityProperty: true };
  const loads = [...document.querySelectorAll('[aria-busy=true]')].some((node) =>
    node.checkVisibility(inSight),
  );
  if (loads) return false;
  // Spinners move for as long as they are there.
  const moves = document
    .getAnimations()
    .some(
      ({ effect, playState }) =>
        playState === 'running' &&
        effect instanceof KeyframeEffect &&
        effect.target?.checkVisibility(inSight),
    );
  if (moves) return false;
  const bars = '[inert], [aria-hidden=true], [role=banner], [role=tablist], [aria-live]';
  // A title for screen readers alone is there before the content.
  const isDrawn = (node: Element) => node.checkVisibility(inSight) && node.getBoundingClientRect().width > 1;
  const texts = [...document.body.querySelectorAll('*')]
    .filter((node) => !node.children.length && node.textContent && !node.closest(bars) && isDrawn(node))
    .map((node) => node.textContent);
  return texts.length > 0 && !texts.some((text) => text === 'Laster...' || text === 'Loading...');
}

/** Waits until the screen in view has changed its colours, and stands still. */
export async function seeLook(page: Page, isDark: boolean) {
  await page.locator(isDark ? 'html.dark' : 'html:not(.dark)').waitFor();
  // Transitions start in the next frame.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
  await page.waitForFunction(isAtRest);
}

/** Gives a function that waits until the screen in view has all that it asked for. */
export function watchScreens(page: Page) {
  const pending = new Set<Request>();
  page.on('request', (request) => pending.add(request));
  const forget = (request: Request) => pending.delete(request);
  page.on('requestfinished', forget).on('requestfailed', forget);

  return async function seeWholeScreen(): Promise<void> {
    await page.waitForFunction(isAtRest, undefined, { polling: 100 });
    if (!pending.size) return;
    await Promise.all([...pending].map((request) => request.response()));
    return seeWholeScreen();
  };
}

const faultyTexts =
  /Noe gikk galt|^Feil$|Siden finnes ikke|Prøv igjen$|omething went wrong|^Error$|Page not found|Try again$/gm;

export async function findFaultyTexts(page: Page) {
  return (await page.locator('body').innerText()).match(faultyTexts) ?? [];
}
