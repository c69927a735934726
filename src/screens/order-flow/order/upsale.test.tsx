import { waitFor } from '@testing-library/react';
import { decodeParams } from '@/framework/navigation/params';
import type { RouteParams } from '@/framework/navigation/types';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { orderFlowRoutes } from '../routes';
import { UpsaleScreen } from './UpsaleScreen';

test('a campaign’s link leads to the order also where the service names no user', async () => {
  const { show, visits } = makeTestApp({ 'GET /mobile-subscription/v1/tel:4790000001/users': {} });
  const params = decodeParams(orderFlowRoutes.UpsaleScreen.params, { subject: '+4790000001', poid: '7' });
  show(UpsaleScreen, params as RouteParams<'UpsaleScreen'>);
  const changeSubscriptions = [{ msisdn: '4790000001', userId: '', productId: 7 }];
  await waitFor(() => expect(visits).toEqual([['FFOrderSubscriptionScreen', { changeSubscriptions }]]));
});
