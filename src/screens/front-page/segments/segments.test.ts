import { currentLanguage$ } from '@/core/texts/getString';
import { createErrorCard } from '../cards/createErrorCard';
import { mapPreorders, mergeInternetSubscriptions } from '../internet/mapInternetSubscriptions';
import { sortMobileSubscriptions } from '../sortMobileSubscriptions';
import type { SegmentResult } from '../types';
import { makeSubscriptionSegmentContent } from './makeSubscriptionSegmentContent';

beforeAll(() => currentLanguage$.set('nb'));

const empty: SegmentResult = { content: [], isLoading: false };
const nobody = { mobile: empty, internet: empty, tv: empty, family: empty, lyndaro: empty };
const card = { key: 'a', displayItem: { displayText: '' }, quickActions: [] };

test('a segment shows what was read and what wasn’t, and is left out without either', () => {
  const fail = (error: Error): SegmentResult => ({ ...empty, content: [createErrorCard(1, error)], error });
  const segments = makeSubscriptionSegmentContent({
    ...nobody,
    family: fail(Object.assign(new Error(), { errorCode: 12, description: 'Closed at night' })),
    tv: fail(new Error()),
    internet: { ...empty, error: new Error() },
    mobile: { ...empty, content: [card] },
    lyndaro: { ...empty, content: [card], error: new Error() },
  });
  expect(segments).toEqual([
    { key: 'mobile', label: 'Mobil', content: [card] },
    {
      key: 'tv',
      label: 'TV',
      error: { title: 'Kunne ikke laste TV-abonnementet', description: 'Oops, noe gikk galt!' },
    },
    {
      key: 'family',
      label: 'Familie',
      error: {
        title: 'Kunne ikke laste mobilabonnementet',
        description: 'Closed at night',
        info: 'Feilkode: 12',
      },
    },
    {
      key: 'lyndaro',
      label: 'Lyndaro',
      content: [card],
      error: { title: expect.any(String), description: 'Oops, noe gikk galt!' },
    },
  ]);
});

test.each([
  [['USER', 'OWNER'], {}, 'mobile'],
  [['OWNER'], {}, 'family'],
  [['PAYER'], {}, undefined],
  [['USER'], { subscriptionFamily: 'PET_TRACKER' }, undefined],
  [['USER'], { subscriptionType: 'FMBB' }, undefined],
])('a number of which the customer is %j, with %j, is in the segment %s', (roles, facts, segment) => {
  const subscription = { roles, subscriptionType: 'VOICE', ...facts };
  const { mobile, family } = sortMobileSubscriptions([subscription] as never);
  expect({ mobile: mobile?.length, family: family?.length }).toEqual({
    mobile: segment === 'mobile' ? 1 : 0,
    family: segment === 'family' ? 1 : 0,
  });
});

test('internet comes from both platforms, each subscription once', () => {
  const fixed = [
    { id: '10_2', category: 'BB' },
    { id: '11', category: 'TV' },
  ];
  const consumer = [10, 11, 12].map((value) => ({
    subscriptionIdentifier: { value },
    subscriptionProduct: {
      accessType: value === 12 ? 'FIXED_WIRELESS_ACCESS' : 'FIBER',
      speed: { unit: 'MBITS' },
    },
  }));
  const merged = mergeInternetSubscriptions(fixed as never, consumer as never);
  expect(
    merged.map(({ id, type, speed, isDqjSubscription }) => [id, type, speed?.unit, isDqjSubscription]),
  ).toEqual([
    ['10_2', undefined, undefined, false],
    ['11', 'FIBER', 'mbps', true],
    ['12', 'FMBB', 'mbps', true],
  ]);
});

test.each([
  ['2', ['b', 'd', 'a', 'c']],
  ['9', ['a', 'b', 'c', 'd']],
  [undefined, ['a', 'b', 'c', 'd']],
])('with %s as the address to show first, internet is in the order %j', (primaryAddress, order) => {
  const at = (id: string, addressId?: number) => ({ id, category: 'BB', address: { addressId } });
  const merged = mergeInternetSubscriptions(
    [at('a', 1), at('b', 2), at('c'), at('d', 2)] as never,
    [],
    primaryAddress,
  );
  expect(merged.map(({ id }) => id)).toEqual(order);
});

test('cancelled orders come last, delivered ones not at all', () => {
  const orders = ['COMPLETED', 'OPEN', 'CANCELLED', 'INSTALLATION'].map((orderStatus) => ({
    orderId: orderStatus,
    orderStatus,
  }));
  expect(
    mapPreorders([...orders, {}] as never).map(({ orderId, statusIcon }) => [orderId, statusIcon]),
  ).toEqual([
    ['OPEN', 'info'],
    ['INSTALLATION', 'success'],
    ['CANCELLED', 'critical'],
  ]);
});
