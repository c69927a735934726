import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { flow } from './flow';

flow(
  'subscription cards: each segment shows its own, and a card leads on',
  async ({ logIn, page, press, see }) => {
    await logIn('Arne');
    await press('Kanskje senere');
    await see('490 70 118');
    await press('Internett');
    await see('250 Mbps');
    await press('TV');
    await see('TV-boks 4K');
    await press('Mobil');
    await page.getByRole('button', { name: /^490 70 118/ }).click();
    await page.getByRole('heading', { name: 'Abonnement' }).first().waitFor();
  },
);

flow('subscription cards: the tour points at one thing after another', async ({ logIn, page, press }) => {
  // Held sideways, a phone doesn't show a whole card.
  await page.setViewportSize({ width: 844, height: 390 });
  await logIn('Arne');
  await press('Vis meg rundt');
  const bubble = page.getByRole('dialog');
  const next = bubble.getByRole('button', { name: 'Neste' });
  const card = page.getByText('490 70 118').first();
  const tabs = page.locator('[role=tablist]');
  const topOf = async (found: Locator) => (await found.boundingBox())?.y ?? Number.NaN;
  for (const step of [1, 2, 3, 4]) {
    await bubble.getByText(`${step} av 5`).waitFor();
    // Waits until the bubble has stopped moving.
    await next.click({ trial: true });
    if (step === 3) assert.ok((await topOf(card)) < (await topOf(tabs)));
    await next.click();
  }
  await bubble.getByRole('button', { name: 'Ferdig' }).click();
  await bubble.waitFor({ state: 'hidden' });
});

flow(
  'subscription cards: the one in view stays so when the language changes',
  async ({ logIn, page, press, see }) => {
    await logIn('Solveig');
    const second = page.getByRole('button', { name: /^428 70 421/ });
    const isInView = async () => ((await second.boundingBox())?.x ?? -1) === 0;
    await second.waitFor();
    await page.mouse.move(195, 200);
    await page.mouse.wheel(390, 0);
    while (!(await isInView())) await page.waitForTimeout(50);
    await press('Innstillinger');
    await press(/^App/);
    await press('English');
    await see('App settings');
    for (const _ of [1, 2]) await press('Back');
    await see('Buy data');
    assert.ok(await isInView());
  },
);
