import assert from 'node:assert/strict';
import { flow } from './flow';
import { declineTour } from './logIn';

flow('promotions: a dismissed card stays away', async ({ logIn, page, see, seeNoMore, text }) => {
  await logIn('Sander Lyngmoen');
  await see('Glenvo Mobil');
  await page.getByRole('button', { name: 'Lukk' }).first().click();
  await seeNoMore('Glenvo Mobil');
  await page.reload();
  await see('Aktiver pushvarsler');
  assert.doesNotMatch(await text(), /Glenvo Mobil/);
});

flow('promotions: a failing service hides only its own card', async ({ fail, logIn, open, see, text }) => {
  await open();
  await fail({ getSubscriptionProductsTheUserCanChangeTo: { status: 500 }, getAllProducts: { status: 500 } });
  await logIn('Sander Lyngmoen');
  await see('Aktiver pushvarsler');
  assert.doesNotMatch(await text(), /Glenvo Mobil/);
});

flow('promotions: the security plan is ordered for a family member', async ({ logIn, page, press, see }) => {
  await logIn();
  await press('Familie');
  await press('Les mer om Glenvo');
  await see('Dette er Glenvo');
  await press('Bytt til Glenvo');
  await page.waitForURL('**/CheckoutScreen');
  const cart = await page.evaluate(() => JSON.parse(localStorage['preference:shoppingCartContent'] ?? '[]'));
  assert.equal(cart.length, 1);
  assert.equal(cart[0].msisdn, '4742130811');
  // The screen that led here has closed.
  await page.getByRole('tab').first().click();
  await see('421 30 811');
});

flow(
  'promotions: a user who postpones the tour finds it in a card',
  async ({ logIn, page, press, see, seeNoMore }) => {
    await logIn('Mikkel Strandlien');
    await declineTour(page);
    await page.getByRole('dialog', { name: 'Nytt design!' }).waitFor({ state: 'detached' });
    await press('Vis meg rundt');
    await see('1 av 3');
    await press('Neste');
    await see('2 av 3');
    await seeNoMore('Ta en rask omvisning');
  },
);
