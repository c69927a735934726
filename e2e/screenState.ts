import type { Page, Request } from 'playwright-core';

/** Runs in the page: whether the screen in view shows more than the bars around it, and nothing loads any more. */
function isAtRest() {
  const inSight = { visibilityProperty: true };
  // Skeletons and spinners move for as long as they are there.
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
  const texts = [...document.body.querySelectorAll('*')]
    .filter(
      (node) =>
        !node.children.length && node.textContent && !node.closest(bars) && node.checkVisibility(inSight),
    )
    .map((node) => node.textContent);
  return texts.length > 0 && !texts.includes('Laster...');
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

const faultyTexts = /Noe gikk galt|^Feil$|Siden finnes ikke|Prøv igjen$/gm;

export async function findFaultyTexts(page: Page) {
  return (await page.locator('body').innerText()).match(faultyTexts) ?? [];
}
