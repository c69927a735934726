import { act, screen, waitFor } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { ArrivingRequest } from '@/screens/shared/testing/serveAnswers';
import { SegmentDetailsScreen } from './SegmentDetailsScreen';

test('mobile broadband gets a number of its own kind, also when that comes late', async () => {
  const plan = {
    subscriptionProductId: 7,
    name: 'Broadband 50 GB',
    prices: [{ type: 'MONTHLY_LIST_PRICE', price: 299 }],
  };
  let reserve = () => {};
  const { navigation, preferences, show } = makeTestApp({
    'GET /mobile-subscription/v1/new/alternatives': [
      { subscriptionType: 'MBB', customerSegment: { customerSegmentId: 280 }, subscriptions: [plan] },
    ],
    'GET /mobile-order/v2/numbers/reserve': ({ query }: ArrivingRequest) =>
      new Promise((resolve) => {
        const startMsisdn = query.accessType === 'MBB' ? '590000000001' : '90000001';
        reserve = () => resolve({ numbers: [{ startMsisdn }] });
      }),
  });
  show(SegmentDetailsScreen, { customerSegmentId: 280 });
  await press('Choose');
  act(() => navigation.navigate('Inbox'));
  await act(async () => reserve());
  expect(navigation.getCurrentRoute()?.name).toBe('Inbox');
  act(() => navigation.goBack());
  await waitFor(() =>
    expect(preferences.get('shoppingCartContent')).toMatchObject([
      { msisdn: '590000000001', newSubscriptionProductId: 7 },
    ]),
  );
});

test.each([
  ['family', 290],
  ['segment', 300],
])('a subscription whose plan stands in a %s of its own can change', async (_, otherSegment) => {
  const family = (name: string, isSubscribed: boolean) => ({
    customerSegment: { customerSegmentId: isSubscribed ? 290 : otherSegment },
    subscriptions: [{ subscriptionProductId: 7, name, isSubscribed }],
  });
  const { show } = makeTestApp({
    'GET /mobile-subscription/v1/tel:4790000001/alternatives': [
      family('Hybrid', true),
      family('Hybrid Plus', false),
    ],
  });
  show(SegmentDetailsScreen, { customerSegmentId: 290, msisdn: '4790000001' });
  await screen.findByText('Hybrid Plus');
});
