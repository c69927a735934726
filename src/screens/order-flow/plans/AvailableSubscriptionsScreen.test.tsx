import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { AvailableSubscriptionsScreen } from './AvailableSubscriptionsScreen';

test('a number that was chosen for calls isn’t ordered as broadband', async () => {
  const { show, visits } = makeTestApp({
    'GET /mobile-subscription/v1/new/alternatives': [
      {
        productFamilyId: 1,
        subscriptionType: 'MBB',
        customerSegment: {
          customerSegmentId: 280,
          texts: [{ type: 'AGE_SEGMENT_NAME', value: 'broadband' }],
        },
      },
    ],
  });
  show(AvailableSubscriptionsScreen, {
    usePendingOrder: true,
    item: { msisdn: '4790000001', type: 'import' },
  });
  await press('Order broadband');
  expect(visits).toEqual([['SegmentDetailsScreen', { customerSegmentId: 280 }]]);
});
