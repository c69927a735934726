import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { ChangeSubscriptionDowngradeInfo } from './ChangeSubscriptionDowngradeInfo';

test('a chosen number gets its new plan also after a reload, when no screen waits for the choice', async () => {
  const { preferences, show, visits } = makeTestApp();
  show(ChangeSubscriptionDowngradeInfo, {
    currentSubscriptionProductId: 6,
    currentSubscriptionName: 'Unlimited',
    newSubscriptionProductId: 7,
    newSubscriptionName: 'Plan',
    changePendingInfo: { msisdn: '90000001', userId: 'u1' },
  });
  await press('Change anyway');
  expect(visits).toEqual([['CheckoutScreen']]);
  expect(preferences.get('shoppingCartContent')).toEqual([
    {
      status: 'complete',
      type: 'change',
      msisdn: '4790000001',
      userId: 'u1',
      newSubscriptionProductId: 7,
      newSubscriptionName: 'Plan',
    },
  ]);
});
