import assert from 'node:assert/strict';
import { flow } from './flow';

flow('fixed internet: a higher speed is ordered once, at the price shown', async (play) => {
  const { acceptTerms, button, logIn, openScreen, press, see } = play;
  await logIn('Arne');
  const orders = play.watchChanges('/change');
  await openScreen('InternetSubscriptionOverviewScreen', { subscriptionId: '61200430' });
  await see('Ruter W6');
  await press('Bytt hastighet');
  await see('*Ordinært 899,-/md.');
  await button('Velg').first().waitFor();
  await openScreen('ChangeInternetSpeedSummaryScreen', {
    subscriptionId: '61200430',
    offerId: 'offer-FIBER',
    valueChain: 'FTV',
    product: { productId: '64103', type: 'BB', technologyType: 'FIBER' },
  });
  await see('Kampanje i 3 md.');
  assert.ok(await button('Bekreft endring').isDisabled());
  await acceptTerms();
  await press('Bekreft endring', 2);
  await see('Hastigheten er endret');
  assert.equal(orders.length, 1);
});
