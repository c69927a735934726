import { screen } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { TVSubscriptionInfoBottomSheetScreen } from './TVSubscriptionInfoBottomSheetScreen';

const subscription = {
  id: '1',
  roles: ['USER', 'PAYER'],
  mainProduct: { names: { text: 'Jorvo Classic' }, prices: { MONTHLY: { amount: 599 } } },
};
const answers = {
  'GET /fixed-subscription/v2/subscriptions/1': subscription,
  'GET /fixed-subscription/v1/subscriptions/1/owner': { customer: { firstName: 'Ola' } },
  'GET /customers/v1/': { userId: 'me', firstName: 'Mia' },
};
const error = 'Oops, something went wrong!';

test.each([
  ['all is known', answers, ['Jorvo Classic', '599,-/mo.', 'Mia', 'User & payer', 'Ola', 'Owner'], 0],
  [
    'the subscription fails',
    { ...answers, 'GET /fixed-subscription/v2/subscriptions/1': undefined },
    ['Roles'],
    2,
  ],
  ['the customer fails', { ...answers, 'GET /customers/v1/': undefined }, ['Jorvo Classic'], 1],
])('%s', async (_, given, texts, failures) => {
  makeTestApp(given).show(TVSubscriptionInfoBottomSheetScreen, { subscriptionId: '1' });
  for (const text of texts) await screen.findByText(text);
  expect(screen.queryAllByText(error)).toHaveLength(failures);
});
