import { flow } from './flow';

flow(
  'subscription cards: each segment shows its own, and a card leads on',
  async ({ logIn, page, press, see }) => {
    await logIn('Arne');
    await press('Kanskje senere');
    await see('490 70 118');
    await press('Internett');
    await see('250 Mbps');
    await press('Mobil');
    await page.getByRole('button', { name: /^490 70 118/ }).click();
    await page.getByRole('heading', { name: 'Abonnement' }).first().waitFor();
  },
);

flow('subscription cards: the tour points at one thing after another', async ({ logIn, page, press }) => {
  await logIn('Arne');
  await press('Vis meg rundt');
  const bubble = page.getByRole('dialog');
  for (const step of [1, 2, 3, 4]) {
    await bubble.getByText(`${step} av 5`).waitFor();
    await bubble.getByRole('button', { name: 'Neste' }).click();
  }
  await bubble.getByRole('button', { name: 'Ferdig' }).click();
  await bubble.waitFor({ state: 'hidden' });
});
