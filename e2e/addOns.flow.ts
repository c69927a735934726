import assert from 'node:assert/strict';
import { flow } from './flow';
import { answer, openPayment, pay } from './pay';

flow('add-on: a service is ordered at the price shown, and cancelled again', async (play) => {
  const { acceptTerms, button, logIn, openScreen, press, see } = play;
  await logIn();
  const orders = play.watchChanges('/mobile-subscription/v1/orders');
  const msisdn = '4742130811';
  await openScreen('ServicesShowMoreScreen', { msisdn, categoryToHide: 'SETTINGS' });
  await press('Bestill for 49,-/md.');
  await press('Fortsett');
  await see('Samlet månedspris');
  assert.ok(await button('Bekreft kjøp').isDisabled());
  await acceptTerms();
  await press('Bekreft kjøp', 2);
  await see('Bestilling fullført');
  assert.deepEqual(orders, [
    { msisdn, type: 'CHANGE_ADDON_PRODUCTS', productsToAdd: [{ productId: 76001 }], productsToRemove: [] },
  ]);

  await openScreen('ServiceDetailScreen', { msisdn, productId: 76001, productName: 'Ysmer' });
  await press('Si opp');
  await see('Produkt som fjernes');
  await press('Si opp', 2);
  await see('Bestilling fullført');
  assert.equal(orders.length, 2);
});

flow('add-on: a switch and a radio button go back when the service refuses', async (play) => {
  const { fail, logIn, openScreen, page, see } = play;
  const msisdn = '4742130811';
  await logIn();
  const message = page.locator('[aria-live=polite]');
  await fail({ order: { status: 503 } });
  await openScreen('ServiceDetailScreen', { msisdn, productId: 23541, productName: 'Skjult nummer' });
  const setting = page.getByRole('switch');
  await setting.click();
  await message.getByText('Skjult nummer').waitFor();
  await page.getByRole('switch', { checked: false }).waitFor();
  await fail({ order: null });
  await setting.click();
  await page.getByRole('switch', { checked: true }).waitFor();
  await see('På');

  await openScreen('ServiceDetailScreen', { msisdn, productId: 76962, productName: 'Tavrel' });
  const choice = (name: RegExp, checked: boolean) => page.getByRole('radio', { name, checked });
  await fail({ order: { status: 503, once: true } });
  await choice(/^Ingen Tavrel/, false).click();
  await message.getByText('Tavrel').waitFor();
  await choice(/^Tavrel (?!\+)/, true).waitFor();
  await choice(/^Ingen Tavrel/, false).click();
  await choice(/^Ingen Tavrel/, true)
    .and(page.locator(':not([aria-disabled=true])'))
    .waitFor();
});

flow('add-on: a choice that costs money is confirmed with its price', async (play) => {
  const { acceptTerms, logIn, openScreen, page, press, see } = play;
  const details = { msisdn: '4742130811', productId: 76962, productName: 'Tavrel' };
  await logIn();
  const orders = play.watchChanges('/mobile-subscription/v1/orders');
  await openScreen('ServiceDetailScreen', details);
  await page.getByRole('radio', { name: /^Tavrel\+.*29,-/ }).click();
  await see('Samlet månedspris');
  assert.equal(orders.length, 0);
  await acceptTerms();
  await press('Bekreft kjøp');
  await see('Bestilling fullført');
  await openScreen('ServiceDetailScreen', details);
  await page.getByRole('radio', { name: /^Tavrel\+/, checked: true }).waitFor();
  assert.equal(orders.length, 1);
});

flow('add-on: an employee pays for private data, and cancels it', async (play) => {
  const { acceptTerms, logIn, openScreen, page, phone, press, see } = play;
  const msisdn = '4744180230';
  await logIn('Amina Haugslien');
  const agreements = play.watchChanges('/employee-payment/v1/agreement');
  const order = { msisdn, productId: 79102, productName: 'Privat data 20 GB' };
  for (const [label, result] of [
    ['Avbryt', /^Vi kunne ikke aktivere Privat data 20 GB/],
    ['Betal', 'Betaling vellykket'],
  ] as const) {
    await openScreen('OrderServiceScreen', order);
    await see('149,-/md.');
    await acceptTerms();
    const payment = await openPayment(play, /Vipps/);
    // On a phone the app notices its return, and gets the payment app's link as well.
    await phone.send({ type: 'appState', state: 'background' });
    await answer(payment, label);
    await see(result);
    await page.waitForLoadState('networkidle');
    assert.equal(await page.getByText(result).count(), 1);
    await press('Lukk');
  }
  assert.equal(agreements.length, 2);

  await openScreen('SubscriptionOverview', { msisdn });
  await see(order.productName);
  await press('Avbryt');
  await press('Ja, si opp', 2);
  await see(/er sagt opp$/);
  await press('Ferdig');
  assert.equal(agreements.length, 3);

  // The page of her other package ends its payment as well.
  await openScreen('ServiceDetailScreen', { msisdn, productId: 79101, productName: 'Privat data 10 GB' });
  await press('Si opp');
  await press('Ja, si opp', 2);
  await see(/er sagt opp$/);
  assert.equal(agreements.length, 4);
});

flow('add-on: a service with a one-time price is delivered after the payment', async (play) => {
  const { acceptTerms, logIn, openScreen, press, see } = play;
  const msisdn = '4743360733';
  await logIn('Ragnhild Storhaugmo');
  await openScreen('OrderServiceScreen', { msisdn, productId: 23611 });
  await see('Total engangspris');
  await acceptTerms();
  const payment = await openPayment(play, /Vipps/);
  await payment.getByText('129,00').waitFor();
  await answer(payment, 'Betal');
  await see('Betaling vellykket');
  await press('Fortsett');
  await openScreen('ServicesShowMoreScreen', { msisdn });
  await see('Lydbøker i en måned');
});

flow('add-on: data paid in one tab is there in the other, which stays where it is', async (play) => {
  const { acceptTerms, logIn, openScreen, page, see } = play;
  await logIn('Amina Haugslien');
  const other = await page.context().newPage();
  await other.goto('/');
  await other.getByText('9 GB gjenstår').waitFor();
  await openScreen('OrderServiceScreen', { msisdn: '4744180230', productId: 79102 });
  await acceptTerms();
  await pay(play, /Vipps/, 'Betal');
  await see('Betaling vellykket');
  await other.getByText('29 GB gjenstår').waitFor();
});

flow('birthday gift: its link leads to the gift, which is switched on', async (play) => {
  const { logIn, open, page, see } = play;
  await logIn('Sander Lyngmoen');
  await open('/bursdagsgave');
  await see('10 GB i gave');
  await page.getByRole('switch', { checked: false }).click();
  await page.getByRole('switch', { checked: true }).waitFor();
});
