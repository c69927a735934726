import assert from 'node:assert/strict';
import { flow } from './flow';

flow('a double tap on "Cancel" opens the cancellation, and doesn’t confirm it', async (play) => {
  const { button, logIn, openScreen, page, press, see } = play;
  await logIn('Solveig');
  const orders = play.watchChanges('/mobile-subscription/v1/orders');
  await openScreen('ServiceDetailScreen', { msisdn: '4742870410', productId: 23511 });
  const cancel = button('Si opp');
  await cancel.waitFor();
  const { x, y, width, height } = (await cancel.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await tap();
  await tap();
  await see('Produkt som fjernes');
  // The next page has its own "Si opp" in the same place.
  await tap();
  await page.waitForTimeout(600);
  assert.deepEqual(orders, []);
  await press('Si opp');
  await see('Bestilling fullført');
  assert.equal(orders.length, 1);
});

flow('a tap on "Close" presses nothing on the page beneath', async ({ button, logIn, page, press, see }) => {
  await logIn();
  await press('Familie');
  await press('Les mer om Glenvo');
  await see('Dette er Glenvo');
  await button('Lukk').tap();
  await page.waitForURL('**/overview');
  await page.waitForTimeout(600);
  assert.match(page.url(), /overview$/);
});
