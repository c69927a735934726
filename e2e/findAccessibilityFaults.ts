import type { Result, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

const options: RunOptions = {
  resultTypes: ['violations'],
  // People who control their phone by voice call a button by its visible text.
  rules: { 'label-content-name-mismatch': { enabled: true } },
};
/** The rules that depend on colours and sizes. */
const rulesOfLook = ['color-contrast', 'scrollable-region-focusable'];
const isSevere = ({ impact }: Result) => impact === 'serious' || impact === 'critical';

/** What keeps people from using the page: the broken rule, the element and the reason. */
export async function findAccessibilityFaults(page: Page, rules: 'all' | 'look' = 'all') {
  if (!(await page.evaluate(() => 'axe' in window)))
    await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  const found = await page.evaluate(
    async (given) =>
      (await (window as unknown as { axe: typeof import('axe-core') }).axe.run(given)).violations,
    rules === 'all' ? options : { ...options, runOnly: rulesOfLook },
  );
  return found
    .filter(isSevere)
    .flatMap(({ id, nodes }) => nodes.map(({ html, any }) => `${id}: ${html}\n  ${any[0]?.message}`));
}
