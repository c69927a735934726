import assert from 'node:assert/strict';
import type { MobileOrder } from '@/api-client/services/mobile-order/types';
import { flow, type Play } from './flow';
import { logIn, loginPages } from './logIn';
import { openScreen } from './openScreen';

const button = ({ page }: Play, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const press = ({ page }: Play, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click();
const acceptTerms = ({ page }: Play) => page.getByRole('checkbox').filter({ visible: true }).last().click();

/** Collects the orders that go out. */
function watchOrders({ page }: Play) {
  const orders: MobileOrder[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST' && new URL(request.url()).pathname.endsWith('/mobile-order/v2/order'))
      orders.push(request.postDataJSON());
  });
  return orders;
}

flow('Shop: a new subscription is ordered at the price shown, once and after a step-up', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const orders = watchOrders(play);
  await page.getByRole('tab', { name: /Butikk/ }).click();
  await press(play, 'Ubegrenset data');
  await press(play, 'Under 30');
  await see('*Ordinært 379,-/md.');
  await press(play, 'Skedra 15 GB');
  await press(play, 'Nytt nummer');
  await see(/^44\d \d\d \d\d\d$/);
  await button(play, 'Fortsett').click();
  await press(play, 'Jonas Fjellvikås');
  await button(play, 'Fortsett').click();
  await see('Vanlig SIM-kort');
  await button(play, 'Fortsett').click();
  await see('Legg til flere abonnementer');
  await button(play, 'Fortsett').click();
  await see('329,- kr');
  await see('49,- kr');
  await acceptTerms(play);
  await button(play, 'Bekreft med BankID').click();
  await see('Bekreft din identitet');
  assert.deepEqual(orders, []);
  await button(play, 'Bekreft med BankID').click();
  await loginPages(page).getByRole('button', { name: 'Bekreft' }).click();
  await see(/nora@fjellvikaas\.example/);
  assert.deepEqual(
    orders.map(({ newSubscriptions = [] }) =>
      newSubscriptions.map(({ subscriptionProductId }) => subscriptionProductId),
    ),
    [['55102']],
  );
  await openScreen(page, 'CheckoutScreen', undefined);
  await button(play, 'Legg til flere abonnementer').waitFor();
  assert.ok(await button(play, 'Fortsett').isDisabled());
});

flow('Shop: a change tells what is lost, and leaves out what isn’t kept', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const orders = watchOrders(play);
  await openScreen(page, 'AvailableSubscriptionsScreen', {});
  await press(play, 'Skedra 30 GB');
  await button(play, 'Endre eksisterende abonnement').click();
  await see(/Kan byttes etter/);
  await button(play, 'Fortsett').click();
  await see('Ubegrenset data');
  await button(play, 'Bytt likevel').click();
  await see('Legg til flere abonnementer');
  await button(play, 'Fortsett').click();
  await see('428,- kr');
  await page.getByRole('checkbox', { name: /Ysmer/ }).click();
  await see('379,- kr');
  await acceptTerms(play);

  await page.request.patch('/operator/faults', {
    data: { createOrderUsingPOST: { status: 503, once: true } },
  });
  await button(play, 'Bekreft kjøp').click();
  await see('Service Unavailable');
  await button(play, 'Fortsett').click();
  // The cart still holds the change.
  await see('Endres til');
  await button(play, 'Fortsett').click();
  await see('428,- kr');
  await page.getByRole('checkbox', { name: /Ysmer/ }).click();
  await acceptTerms(play);
  await button(play, 'Bekreft kjøp').dblclick();
  await see(/ordrebekreftelse/);
  assert.equal(orders.length, 2);
  assert.deepEqual(orders[1]?.changeSubscriptions, [
    {
      msisdn: '42130755',
      subscriptionProductId: '55103',
      addonProductsToRemove: [{ inventoryProductId: '760011' }],
    },
  ]);
});

flow('Shop: an item is changed in the cart, which an offer’s own order leaves alone', async (play) => {
  const { page, open, see } = play;
  await open();
  await logIn(page);
  const orders = watchOrders(play);
  await openScreen(page, 'SegmentDetailsScreen', { customerSegmentId: 280 });
  await press(play, '50 GB');
  await see('Nora Fjellvikås (meg)');
  await button(play, 'Fortsett').click();
  await see('Vanlig SIM-kort');
  await button(play, 'Fortsett').click();
  const changePlan = async () => {
    await button(play, 'Endre').click();
    await press(play, 'Bytt abonnement');
    await button(play, 'Bekreft').click();
    await see('499,-/md.');
  };
  await changePlan();
  await page.goBack();
  await see('50 GB');
  await changePlan();
  await press(play, '200 GB');
  await see('Legg til flere abonnementer');
  await see('200 GB');

  await open('/mine-tilbud');
  await press(play, 'Bytt til Skedra 30 GB');
  await see('379,- kr');
  await acceptTerms(play);
  await button(play, 'Bekreft kjøp').click();
  await see(/ordrebekreftelse/);
  assert.deepEqual(
    orders.map(({ changeSubscriptions, newSubscriptions }) => [
      changeSubscriptions.length,
      newSubscriptions?.length,
    ]),
    [[1, 0]],
  );
  await openScreen(page, 'CheckoutScreen', undefined);
  await see('200 GB');
});
