import assert from 'node:assert/strict';
import { flow } from './flow';

flow('the phone page shows the app, and what was set there survives a reload', async ({ page, phone }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/phone');
  const app = page.frameLocator('iframe');
  await app.locator('#root :text-matches("\\\\S")').first().waitFor();

  await page.getByLabel('Appearance').selectOption('Dark');
  await app.locator('html.dark').waitFor();
  await page.reload();
  assert.equal(await page.getByLabel('Appearance').inputValue(), 'dark');
  await app.locator('html.dark').waitFor();
  assert.equal((await phone.get()).colorScheme, 'dark');

  await page.getByLabel('Language').selectOption('English');
  await app.getByRole('button', { name: 'Log in', exact: true }).waitFor();
});

flow('the app goes to the background and comes back by its icon', async ({ page, phone, open }) => {
  await open();
  const icon = page.getByRole('button', { name: 'Veltrum' });
  await phone.send({ type: 'appState', state: 'background' });
  await icon.click();
  await icon.waitFor({ state: 'detached' });
});

flow('an operation fails as the phone page says, until it is mended', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/phone');
  const ask = () =>
    page.evaluate(async () => {
      const response = await fetch('/api/agreements/v1/');
      return [response.status, (await response.json()).errorCode];
    });
  await page.getByLabel('Operation').fill('getAgreements');
  await page.getByLabel('Error code').fill('7');
  const letItHappen = page.getByRole('button', { name: 'Let it happen' });
  await letItHappen.click();
  const mend = page.getByRole('button', { name: 'Mend getAgreements' });
  await mend.waitFor();
  assert.deepEqual(await ask(), [500, 7]);
  await mend.click();
  await mend.waitFor({ state: 'detached' });
  assert.deepEqual(await ask(), [401, 40101]);

  // A fault that happens once ends by itself.
  await page.getByLabel('What happens').selectOption('Asks for a new token');
  await letItHappen.click();
  await mend.waitFor();
  assert.deepEqual(await ask(), [401, 40105]);
  await mend.waitFor({ state: 'detached' });
});
