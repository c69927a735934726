import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './flow';
import { logIn } from './logIn';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** What the operator keeps, for the customer's other phones. */
const isMirrored = async (page: Page) => {
  const response = await page.waitForResponse(
    (candidate) =>
      candidate.request().method() !== 'GET' && candidate.url().includes('/glenvoOnboardingShown'),
  );
  assert.equal(response.status() < 300, true);
};

flow('security introduction: who does it later is left in peace', async ({ page, open, see }) => {
  await open();
  await logIn(page, 'Tuva');
  await see('Velkommen til Glenvo');
  await press(page, 'Hopp over');
  await see('Du er nesten i mål!');
  const mirrored = isMirrored(page);
  await press(page, 'Gjør dette senere');
  await page.waitForURL('**/security');
  await mirrored;

  await open();
  // By then the front page knows of her subscription and of her settings.
  await see('Venter på aktivering!');
  await see('Vis meg rundt');
  await page.waitForLoadState('networkidle');
  assert.equal(await page.getByText('Velkommen til Glenvo').count(), 0);
});

flow('security introduction: page by page to what remains', async ({ page, open, see }) => {
  await open();
  await logIn(page, 'Tuva');
  await see('Velkommen til Glenvo');
  const isPlaying = () =>
    page.waitForFunction(() => [...document.querySelectorAll('video')].some((film) => film.currentTime > 0));
  await isPlaying();
  await press(page, 'Fortsett');
  await isPlaying();
  await press(page, 'Fortsett');
  await press(page, 'Fortsett');
  await see('Du er nesten i mål!');
  await press(page, 'Fullfør aktivering');
  await page.waitForURL('**/LukamoAddMonitoredEmailScreen');
  await page.goBack();
  await page.waitForURL('**/security');
});
