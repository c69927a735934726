import { waitFor } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { UpsaleScreen } from './UpsaleScreen';

test('a campaign’s link leads to the order also where the service names no user', async () => {
  const { show, visits } = makeTestApp({ 'GET /mobile-subscription/v1/tel:4790000001/users': {} });
  show(UpsaleScreen, { subject: '90000001', poid: '7' });
  const changeSubscriptions = [{ msisdn: '4790000001', userId: '', productId: 7 }];
  await waitFor(() => expect(visits).toEqual([['FFOrderSubscriptionScreen', { changeSubscriptions }]]));
});
