import type { Page } from 'playwright-core';
import { flow } from './flow';

async function pullDown(page: Page) {
  const handle = page.getByRole('dialog').getByRole('button', { name: 'Lukk' });
  // Waits until the sheet has risen.
  await handle.hover();
  const box = await handle.boundingBox();
  if (!box) throw new Error('The sheet has no handle');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.down();
  await page.mouse.move(x, y + 300, { steps: 10 });
  await page.mouse.up();
}

const waysToClose: ((page: Page) => Promise<unknown>)[] = [
  (page) => page.keyboard.press('Escape'),
  (page) => page.getByRole('dialog').getByRole('button', { name: 'Lukk' }).click(),
  (page) => page.mouse.click(195, 60),
  (page) => page.goBack(),
  pullDown,
];

flow('a sheet can be closed in every usual way, and closes nothing else', async ({ logIn, page, press }) => {
  await logIn('Arne');
  await press('Kanskje senere');
  await press('TV');
  for (const leave of waysToClose) {
    await page.getByRole('button', { name: /^Furustubben/ }).click();
    await page.getByRole('dialog').getByText('Detaljer').waitFor();
    await leave(page);
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await page.waitForURL('**/overview');
  }
});

flow('a modal covers the tabs until the browser goes back', async ({ logIn, page, phone }) => {
  await logIn();
  const tabs = page.getByRole('tablist');
  await phone.send({ type: 'link', url: 'dozezizuvar://upsale?subject=90000000&poid=2' });
  await page.waitForURL('**/upsale*');
  await tabs.waitFor({ state: 'hidden' });
  await page.goBack();
  await tabs.waitFor();
});
