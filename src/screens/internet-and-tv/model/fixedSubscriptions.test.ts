/** @jest-environment node */

import type { FixedConsumerSubscription } from '@/api-client/services/fixed-consumer/types';
import type { FixedOrderSummary } from '@/api-client/services/fixed-order-search/types';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import { people } from '../../../../local/operator/people';
import { startTestOperator } from '../../../../local/operator/testOperator';
import { canNavigateToChangeSpeedScreenFMBB } from './canNavigateToChangeSpeedScreenFMBB';
import { type FixedLocation, getStatusIcon, makeFixedLocations } from './fixedLocations';
import { getUniqueDQJSubs } from './useGetUniqueDQJSubs';

beforeAll(() => remoteConfigService.setDefaults(defaults));

const makeSubscription = (
  id: string,
  addressId: number | undefined,
  sortOrder?: number,
  facts: Partial<FixedSubscription> = {},
): FixedSubscription => ({
  id,
  type: 'FIBER',
  category: 'BB',
  mainProduct: { productId: '1', names: { text: `Fibre ${id}` }, sortOrder },
  address: { addressId, addressLine1: `Street ${addressId}` },
  ...facts,
});
const tv = { type: 'TV', category: 'TV' } as const;

const makeOrder = (orderId: string, facts: Partial<FixedOrderSummary> = {}): FixedOrderSummary => ({
  orderId,
  orderStatus: 'OPEN',
  owner: { firstName: 'Ola', lastName: 'Berg' },
  statusDescription: 'Received',
  installationAddress: { streetAddress: 'Street 1', farId: 1 },
  ...facts,
});

const outline = (locations: FixedLocation[]) =>
  locations.map(({ project, fixed, tv }) =>
    project ? project.orderId : [...fixed, ...tv].map(({ id }) => id).join('+'),
  );

test.each<[string, FixedSubscription[], string | undefined, string[]]>([
  [
    'one entry an address, ordered by its smallest sort order',
    [makeSubscription('a', 1, 3), makeSubscription('b', 2, 2), makeSubscription('c', 1, 1, tv)],
    undefined,
    ['a+c', 'b'],
  ],
  ['the chosen address first', [makeSubscription('a', 1), makeSubscription('b', 2, 9)], '2', ['b', 'a']],
  [
    'a chosen address that is gone',
    [makeSubscription('a', 1, 2), makeSubscription('b', 2, 1)],
    '3',
    ['b', 'a'],
  ],
  [
    'nothing chosen, and no address known: each stands alone',
    [
      makeSubscription('a', 1),
      makeSubscription('b', undefined, 1),
      makeSubscription('c', undefined, 1),
      makeSubscription('d', 0, 1),
    ],
    undefined,
    ['a', 'b', 'c', 'd'],
  ],
  [
    'other categories and nameless subscriptions are left out',
    [
      makeSubscription('a', 1, 0, { category: 'BBT' }),
      makeSubscription('b', 1, 5),
      makeSubscription('c', 1, 0, { mainProduct: undefined }),
      makeSubscription('d', 1, 0, { address: { addressId: 1 } }),
    ],
    undefined,
    ['b'],
  ],
  [
    'fixed mobile broadband needs a number',
    [
      makeSubscription('a', 1, 0, { type: 'FMBB' }),
      makeSubscription('b', 1, 0, { type: 'FMBB', directoryNumber: '1' }),
    ],
    undefined,
    ['b'],
  ],
])('addresses: %s', (_, subscriptions, chosen, expected) => {
  expect(outline(makeFixedLocations([], subscriptions, chosen))).toEqual(expected);
});

test('a row has the short name if there is one, and the whole number', () => {
  const [location] = makeFixedLocations(
    [],
    [
      makeSubscription('a', 7, 4, {
        type: 'FMBB',
        directoryNumber: '41234567',
        mainProduct: { productId: '1', names: { text: 'Long name', shortText: 'Short' } },
      }),
    ],
  );
  expect(location).toEqual({
    addressId: '7',
    sortOrder: 0,
    tv: [],
    fixed: [{ id: 'a', name: 'Short', address: 'Street 7', type: 'FMBB', msisdn: '4741234567' }],
  });
});

test('open orders lead, cancelled ones end the list, delivered and incomplete ones are left out', () => {
  const orders = [
    makeOrder('cancelled', { orderStatus: 'CANCELLED_BY_CUSTOMER' }),
    makeOrder('open'),
    makeOrder('delivered', { orderStatus: 'COMPLETED' }),
    makeOrder('without owner', { owner: undefined }),
    makeOrder('without address', { installationAddress: {} }),
  ];
  expect(outline(makeFixedLocations(orders, [makeSubscription('a', 1)]))).toEqual(['open', 'a', 'cancelled']);
});

test('an order names the products that it adds', () => {
  const productChanges: FixedOrderSummary['productChanges'] = [
    { productName: 'Old TV', productCategory: 'TV', action: 'REMOVED' },
    { productName: 'Old fibre', productCategory: 'SUBSCRIPTION', action: 'REMOVED' },
    { productName: 'Fibre', productCategory: 'SUBSCRIPTION', action: 'ORDERED' },
  ];
  const [location] = makeFixedLocations([makeOrder('a', { productChanges, orderStatus: 'PLANNING' })]);
  expect(location?.project).toMatchObject({ name: 'Ola Berg', internet: 'Fibre', statusIcon: 'info' });
  expect(location?.project?.tv).toBeUndefined();
  expect([getStatusIcon('CANCELLED'), getStatusIcon('PLANNING')]).toEqual(['critical', undefined]);
});

test('the newer platform adds internet that the list lacks', () => {
  const makeConsumer = (value: number, accessType: string) =>
    ({
      subscriptionIdentifier: { type: 'BROADBAND', value },
      subscriptionProduct: { productOfferId: 1, accessType },
    }) as FixedConsumerSubscription;
  const subscriptions = [
    makeConsumer(1, 'FIBER'),
    makeConsumer(12, 'FIBER'),
    makeConsumer(3, 'FIXED_WIRELESS_ACCESS'),
    makeConsumer(4, 'HFC'),
  ];
  const ids = (known: string[]) =>
    getUniqueDQJSubs(
      subscriptions,
      known.map((id) => makeSubscription(id, 1)),
    ).map(({ subscriptionIdentifier }) => subscriptionIdentifier.value);
  expect(ids(['1_9_2', '3'])).toEqual([12]);
  expect(ids([])).toEqual([1, 12, 3]);
});

test('the speed can be changed in the app unless the antenna is too slow', () => {
  expect(canNavigateToChangeSpeedScreenFMBB([{ productId: '1' }, { productId: '77282' }])).toBe(false);
  expect(canNavigateToChangeSpeedScreenFMBB([{ productId: '7728' }])).toBe(true);
  expect(canNavigateToChangeSpeedScreenFMBB(undefined)).toBe(true);
});

test('each person sees what they have at home', async () => {
  const operator = await startTestOperator();
  const homes: Record<string, unknown[]> = {};
  for (const person of people) {
    const { call } = await operator.logIn(person);
    const [orders, fixed, consumer] = await Promise.all([
      call('findSubscriptionOrders'),
      call('fixedsubscriptionv2getFixedSubscriptions'),
      call('getMySubscriptions'),
    ]);
    const locations = makeFixedLocations(orders.data, fixed.data.subscriptions, '880109');
    const others = getUniqueDQJSubs(consumer.data, fixed.data.subscriptions);
    const found = [...outline(locations), ...others.map((other) => other.subscriptionIdentifier.value)];
    if (found.length) homes[person.id] = found;
  }
  operator.stop();
  expect(homes).toEqual({
    arne: ['F100481', 'F100455', '61200432', '61200430+61200431_1', 'F100390', 7300221],
    vidar: ['F100512', '61200450', '61200451', '61200452', 7300231],
  });
});
