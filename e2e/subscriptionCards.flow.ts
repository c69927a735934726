import type { Page } from 'playwright-core';
import { flow } from './flow';
import { logIn } from './logIn';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click();

flow('subscription cards: each segment shows its own, and a card leads on', async ({ page, open, see }) => {
  await open();
  await logIn(page, 'Arne');
  await press(page, 'Kanskje senere');
  await see('490 70 118');
  await press(page, 'Internett');
  await see('250 Mbps');
  await press(page, 'Mobil');
  await page.getByRole('button', { name: /^490 70 118/ }).click();
  await page.getByRole('heading', { name: 'Abonnement' }).first().waitFor();
});

flow('subscription cards: the tour points at one thing after another', async ({ page, open }) => {
  await open();
  await logIn(page, 'Arne');
  await press(page, 'Vis meg rundt');
  const bubble = page.getByRole('dialog');
  for (const step of [1, 2, 3, 4]) {
    await bubble.getByText(`${step} av 5`).waitFor();
    await bubble.getByRole('button', { name: 'Neste' }).click();
  }
  await bubble.getByRole('button', { name: 'Ferdig' }).click();
  await bubble.waitFor({ state: 'hidden' });
});
