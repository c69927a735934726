import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { flow } from './flow';

/** The operator stores the setting for the customer's other phones. */
const waitUntilStored = async (page: Page) => {
  const response = await page.waitForResponse(
    (candidate) =>
      candidate.request().method() !== 'GET' && candidate.url().includes('/glenvoOnboardingShown'),
  );
  assert.equal(response.status() < 300, true);
};

flow(
  'security introduction: once postponed, it is not shown again',
  async ({ logIn, open, page, press, see }) => {
    await logIn('Tuva');
    await see('Velkommen til Glenvo');
    await press('Hopp over');
    await see('Du er nesten i mål!');
    const stored = waitUntilStored(page);
    await press('Gjør dette senere');
    await page.waitForURL('**/security');
    await stored;

    await open();
    // By then the front page has read her subscription and her settings.
    await see('Venter på aktivering!');
    await see('Vis meg rundt');
    await page.waitForLoadState('networkidle');
    assert.equal(await page.getByText('Velkommen til Glenvo').count(), 0);
  },
);

flow('security introduction: page by page to the remaining steps', async ({ logIn, page, press, see }) => {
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

flow('security introduction: the keyboard turns its pages', async ({ logIn, page, see }) => {
  await logIn('Tuva');
  await see('Velkommen til Glenvo');
  const pages = page.locator('[tabindex="0"]', { hasText: 'Velkommen til Glenvo' });
  await pages.focus();
  await page.keyboard.press('ArrowRight');
  await page.waitForFunction(() => (document.activeElement?.scrollLeft ?? 0) >= innerWidth);
});
