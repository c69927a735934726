import { screen } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';

const subscription = {
  id: '1',
  roles: ['USER', 'PAYER'],
  mainProduct: { names: { text: 'Jorvo Classic' }, prices: { MONTHLY: { amount: 599 } } },
};
const subscriptionPath = 'GET /fixed-subscription/v2/subscriptions/1';
const customerPath = 'GET /customers/v1/';
const served = {
  [subscriptionPath]: subscription,
  'GET /fixed-subscription/v1/subscriptions/1/owner': { customer: { firstName: 'Ola' } },
  [customerPath]: { userId: 'me', firstName: 'Mia' },
};
const seeAll = async () => {
  for (const text of ['Jorvo Classic', '599,-/mo.', 'Mia', 'User & payer', 'Ola', 'Owner'])
    await screen.findByText(text);
};

test('the product, its price and its people', async () => {
  makeTestApp(served).show(TVSubscriptionInfoBottomSheetScreen, { subscriptionId: '1' });
  await seeAll();
});

test.each([subscriptionPath, customerPath] as const)('%s can be asked again', async (path) => {
  const { answers, show } = makeTestApp({ ...served, [path]: undefined });
  show(TVSubscriptionInfoBottomSheetScreen, { subscriptionId: '1' });
  await screen.findByText('Refused');
  answers[path] = served[path];
  await press('Try again');
  await seeAll();
});
