import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './flow';

/** What the operator keeps, for the customer's other phones. */
const isMirrored = async (page: Page) => {
  const response = await page.waitForResponse(
    (candidate) =>
      candidate.request().method() !== 'GET' && candidate.url().includes('/glenvoOnboardingShown'),
  );
  assert.equal(response.status() < 300, true);
};

flow(
  'security introduction: who does it later is left in peace',
  async ({ logIn, open, page, press, see }) => {
    await logIn('Tuva');
    await see('Velkommen til Glenvo');
    await press('Hopp over');
    await see('Du er nesten i mål!');
    const mirrored = isMirrored(page);
    await press('Gjør dette senere');
    await page.waitForURL('**/security');
    await mirrored;

    await open();
    // By then the front page knows of her subscription and of her settings.
    await see('Venter på aktivering!');
    await see('Vis meg rundt');
    await page.waitForLoadState('networkidle');
    assert.equal(await page.getByText('Velkommen til Glenvo').count(), 0);
  },
);

flow('security introduction: page by page to what remains', async ({ logIn, page, press, see }) => {
  await logIn('Tuva');
  await see('Velkommen til Glenvo');
  const isPlaying = () =>
    page.waitForFunction(() => [...document.querySelectorAll('video')].some((film) => film.currentTime > 0));
  await isPlaying();
  await press('Fortsett');
  await isPlaying();
  await press('Fortsett');
  await press('Fortsett');
  await see('Du er nesten i mål!');
  await press('Fullfør aktivering');
  await page.waitForURL('**/LukamoAddMonitoredEmailScreen');
  await page.goBack();
  await page.waitForURL('**/security');
});
