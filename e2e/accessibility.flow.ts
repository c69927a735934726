import assert from 'node:assert/strict';
import type { Result, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';
import type { AppStackParams } from '@/framework/navigation/types';
import { flow } from './flow';
import { logIn } from './logIn';
import { openScreen } from './openScreen';

/** Each with a text that shows once the screen has what it waits for. */
const screens: [name: keyof AppStackParams, text: string | RegExp][] = [
  ['PersonalOverview', 'Hesko Maks'],
  ['SettingsScreen', 'Logg ut'],
  ['AppSettingsScreen', 'Tema'],
  ['PermissionSettingsScreen', /./],
  ['AboutSettingsScreen', 'Lisenser'],
  ['LicensesScreen', 'babel/core'],
  ['ContactInfoSettingsScreen', 'nora@fjellvikaas.example'],
];

/** What keeps people from using the page: the broken rule, the element and the reason. */
async function findFaults(page: Page) {
  await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  const options: RunOptions = {
    resultTypes: ['violations'],
    // Who speaks to their phone calls a button by what they see on it.
    rules: { 'label-content-name-mismatch': { enabled: true } },
  };
  const found = await page.evaluate(
    async (given) =>
      (await (window as unknown as { axe: typeof import('axe-core') }).axe.run(given)).violations,
    options,
  );
  const isGrave = ({ impact }: Result) => impact === 'serious' || impact === 'critical';
  return found
    .filter(isGrave)
    .flatMap(({ id, nodes }) => nodes.map(({ html, any }) => `${id}: ${html}\n  ${any[0]?.message}`));
}

for (const [name, text] of screens)
  flow(`accessibility: ${name} in light and dark colours`, async ({ page, phone, open, see }) => {
    await open();
    await logIn(page);
    for (const colorScheme of ['light', 'dark'] as const) {
      await phone.set({ colorScheme });
      await openScreen(page, name, {});
      await see(text);
      await page.waitForLoadState('networkidle');
      assert.equal((await findFaults(page)).join('\n'), '');
    }
  });
