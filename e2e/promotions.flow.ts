import assert from 'node:assert/strict';
import { flow } from './flow';
import { declineTour, logIn } from './logIn';

flow('promotions: a dismissed card stays away', async ({ page, open, see, text }) => {
  await open();
  await logIn(page, 'Sander Lyngmoen');
  await see('Glenvo Mobil');
  await page.getByRole('button', { name: 'Lukk' }).first().click();
  await page.getByText('Glenvo Mobil').waitFor({ state: 'detached' });
  await page.reload();
  await see('Aktiver pushvarsler');
  assert.doesNotMatch(await text(), /Glenvo Mobil/);
});

flow('promotions: a service that fails costs its own card', async ({ page, open, see, text }) => {
  await open();
  await page.request.patch('/operator/faults', {
    data: { getSubscriptionProductsTheUserCanChangeTo: { status: 500 }, getAllProducts: { status: 500 } },
  });
  await logIn(page, 'Sander Lyngmoen');
  await see('Aktiver pushvarsler');
  assert.doesNotMatch(await text(), /Glenvo Mobil/);
});

flow('promotions: the security plan is ordered for a family member', async ({ page, open, see }) => {
  await open();
  await logIn(page);
  await page.getByText('Familie', { exact: true }).click();
  await page.getByRole('button', { name: 'Les mer om Glenvo' }).click();
  await see('Dette er Glenvo');
  await page.getByRole('button', { name: 'Bytt til Glenvo' }).click();
  await page.waitForURL('**/CheckoutScreen');
  const cart = await page.evaluate(() => JSON.parse(localStorage['preference:shoppingCartContent'] ?? '[]'));
  assert.equal(cart.length, 1);
  assert.equal(cart[0].msisdn, '42130811');
  // The screen that led here has closed.
  await page.getByRole('tab').first().click();
  await see('421 30 811');
});

flow('promotions: who wants the tour later finds it in a card', async ({ page, open, see }) => {
  await open();
  await logIn(page, 'Mikkel Strandlien');
  await declineTour(page);
  await page.getByRole('dialog', { name: 'Nytt design!' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Vis meg rundt' }).click();
  await see('1 av 3');
  await page.getByRole('button', { name: 'Neste', exact: true }).click();
  await see('2 av 3');
  await page.getByText('Ta en rask omvisning').waitFor({ state: 'detached' });
});
