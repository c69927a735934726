import assert from 'node:assert/strict';
import type { MobileOrder } from '@/api-client/services/mobile-order/types';
import { flow, type Play } from './flow';

const watchOrders = ({ watchChanges }: Play) => watchChanges('/mobile-order/v2/order') as MobileOrder[];

/** From the choice of a plan to the cart, with a new number for Jonas. */
async function fillCart({ press, see }: Play) {
  await press('Skedra 15 GB');
  await press('Nytt nummer');
  await see(/^44\d \d\d \d\d\d$/);
  await press('Fortsett');
  await press('Jonas Fjellvikås');
  await press('Fortsett');
  await see('Vanlig SIM-kort');
  await press('Fortsett');
  await see('Legg til flere abonnementer');
}

flow('Shop: a new subscription is ordered at the price shown, once and after a step-up', async (play) => {
  const { acceptTerms, button, confirmWithBankId, logIn, openScreen, page, press, see } = play;
  await logIn();
  const orders = watchOrders(play);
  await page.getByRole('tab', { name: /Butikk/ }).click();
  await press('Ubegrenset data');
  await press('Under 30');
  await see('*Ordinært 379,-/md.');
  await fillCart(play);
  await press('Fortsett');
  await see('329,- kr');
  await see('49,- kr');
  await acceptTerms();
  await press('Bekreft med BankID');
  await see('Bekreft din identitet');
  assert.deepEqual(orders, []);
  await confirmWithBankId();
  await see(/nora@fjellvikaas\.example/);
  assert.deepEqual(
    orders.map(({ newSubscriptions = [] }) =>
      newSubscriptions.map(({ subscriptionProductId }) => subscriptionProductId),
    ),
    [['55102']],
  );
  await openScreen('CheckoutScreen', undefined);
  await button('Legg til flere abonnementer').waitFor();
  assert.ok(await button('Fortsett').isDisabled());
});

flow('Shop: a change warns of what is lost, and removes deselected products', async (play) => {
  const { acceptTerms, fail, logIn, openScreen, page, press, see } = play;
  await logIn();
  const orders = watchOrders(play);
  await openScreen('AvailableSubscriptionsScreen', {});
  await press('Skedra 30 GB');
  await press('Bytt eksisterende abonnement');
  await see(/Kan byttes etter/);
  await press('Fortsett');
  await see('Ubegrenset data');
  await press('Bytt likevel');
  await see('Legg til flere abonnementer');
  // The tabs show only once the pickers have closed. Left open, they would also be where "Back" leads.
  await page.getByRole('tablist').waitFor();
  await press('Fortsett');
  await see('428,- kr');
  await page.getByRole('checkbox', { name: /Ysmer/ }).click();
  await see('379,- kr');
  await acceptTerms();

  await fail({ createOrderUsingPOST: { status: 503, once: true } });
  await press('Bekreft kjøp');
  await see('Service Unavailable');
  await press('Fortsett');
  // The cart still holds the change.
  await see('Endres til');
  await press('Fortsett');
  await see('428,- kr');
  await page.getByRole('checkbox', { name: /Ysmer/ }).click();
  await acceptTerms();
  await press('Bekreft kjøp', 2);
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

flow(
  'Shop: an item is changed in the cart, and the order of an offer leaves the cart as it is',
  async (play) => {
    const { acceptTerms, logIn, open, openScreen, page, press, see } = play;
    await logIn();
    const orders = watchOrders(play);
    await openScreen('SegmentDetailsScreen', { customerSegmentId: 280 });
    await press('50 GB');
    await see('Nora Fjellvikås (meg)');
    await press('Fortsett');
    await see('Vanlig SIM-kort');
    await press('Fortsett');
    const changePlan = async () => {
      await press('Endre');
      await press('Bytt abonnement');
      await press('Bekreft');
      await see('499,-/md.');
    };
    await changePlan();
    await page.goBack();
    await see('50 GB');
    await changePlan();
    await press('200 GB');
    await see('Legg til flere abonnementer');
    await see('200 GB');

    await open('/mine-tilbud');
    await press('Bytt til Skedra 30 GB');
    await see('379,- kr');
    await acceptTerms();
    await press('Bekreft kjøp');
    await see(/ordrebekreftelse/);
    assert.deepEqual(
      orders.map(({ changeSubscriptions, newSubscriptions }) => [
        changeSubscriptions.length,
        newSubscriptions?.length,
      ]),
      [[1, 0]],
    );
    await openScreen('CheckoutScreen', undefined);
    await see('200 GB');
  },
);

flow('Shop: the browser’s back button leads from the cart straight to the plans', async (play) => {
  const { logIn, openScreen, page, see } = play;
  await logIn();
  await openScreen('AvailableSubscriptionsScreen', {});
  await fillCart(play);
  await page.evaluate(() => history.back());
  await see('Skedra 30 GB');
});

flow('Shop: two orders under way at once stay apart', async (play) => {
  const { logIn, openScreen, page, press, see } = play;
  await logIn();
  const goTo = (name: RegExp) => page.getByRole('tab', { name }).click();
  await openScreen('SubscriptionOverview', { msisdn: '4742130811' });
  await press('Bytt abonnement');
  await see('Nåværende abonnement');
  await goTo(/Butikk/);
  await press('Ubegrenset data');
  await press('Bestill Mobilt bredbånd');
  await see('200 GB');

  // Another tab of the browser clears what is unfinished.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/order-subscription');
  await otherTab.getByText('Skedra 15 GB').first().waitFor();
  await otherTab.close();

  await press('200 GB');
  await press('Emil Fjellvikås');
  await press('Fortsett');
  await press('Fortsett');
  await see('Emil');
  await press('Endre');
  await press('Bytt abonnement');
  await press('Bekreft');
  await see('499,-/md.');
  await goTo(/Hjem/);
  await press('Skedra 30 GB');
  await see('Jonas');
  await see('Endres til');
  await goTo(/Butikk/);
  await press('50 GB');
  await see('Endres til');
  await see('Nytt abonnement');
  await see('50 GB');
});
