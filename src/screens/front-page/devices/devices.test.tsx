import { act, renderHook, waitFor } from '@testing-library/react';
import type { HandsetEntry } from '@/api-client/services/handsets/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { ItemOf, StackItem } from '@/framework/content/types';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { FixedDevicesResult, SegmentKey } from '../types';
import { getMobileDeviceFrontpageValues } from './getMobileDeviceFrontpageValues';
import { makeDevicesCarouselContent } from './makeDevicesCarouselContent';
import { useMakeFixedDevicesCarouselContent } from './useMakeFixedDevicesCarouselContent';
import { useMakeMobileDevicesCarouselContent } from './useMakeMobileDevicesCarouselContent';

const old = { fromDate: new Date(2020, 0, 1) };
const barred = { barringStatus: { barred: true } } as HandsetEntry['simCard'];
const insurance = { insuranceId: 1, name: 'Screen cover' };
const entry = (
  imei: string | undefined,
  handset: HandsetEntry['handset'] = {},
  simCard: HandsetEntry['simCard'] = {},
): HandsetEntry => ({
  handset: { imei, vendor: 'Lysning', model: imei, ...handset },
  simCard: { msisdn: '4790000001', iccId: `icc-${imei}`, ...simCard },
});
const read = (data: HandsetEntry[], subscriptions: object[] = []) =>
  getMobileDeviceFrontpageValues(
    { data, isPending: false, error: null },
    subscriptions as MobileSubscription[],
    false,
  );

/** All texts of a card, in the order of its blocks. */
const textsOf = ({ props }: StackItem) =>
  props.slots.flatMap(({ blocks }) =>
    blocks.flatMap((block) => {
      const { title, tagline, label, secondaryTitle, details } = (block.props ?? {}) as Record<
        string,
        string
      >;
      return [title, tagline, label, secondaryTitle, details].flat().filter(Boolean);
    }),
  );
const press = ({ props }: StackItem) => {
  const button = props.slots.flatMap(({ blocks }) => blocks).find(({ type }) => type === 'filledButtonBlock');
  (button as ItemOf<'filledButtonBlock'>).props.secondaryOnPress?.();
};

test('the most pressing device comes first: a blocked SIM outweighs everything else', () => {
  const rich = entry(
    'rich',
    { insurances: [insurance, insurance, insurance], image: { url: 'x' }, agreement: old },
    { type: 'MAIN', esimInfo: { hasQrCode: true } },
  );
  const { devices } = read([entry('plain'), rich, entry('blocked', {}, barred), entry('plain too')]);
  expect(devices?.map(({ imei, priority }) => [imei, priority])).toEqual([
    ['blocked', 11],
    ['rich', 7],
    ['plain', 0],
    ['plain too', 0],
  ]);
});

test.each([
  ['open-sim', old, { ...barred, esimInfo: { hasQrCode: true } }],
  ['open-duvo', old, { esimInfo: { hasQrCode: true } }],
  ['open-qr', {}, { esimInfo: { hasQrCode: true } }],
  ['none', undefined, {}],
  ['none', undefined, { barringStatus: { barred: true, status: 'REMOVING' as const } }],
])('offers %s', (action, agreement, simCard) => {
  expect(read([entry('1', { agreement }, simCard)]).devices?.[0]?.buttonAction).toBe(action);
});

test('an agreement is old after a calendar month', () => {
  const action = () =>
    read([entry('1', { agreement: { fromDate: new Date(2023, 0, 31) } })]).devices?.[0]?.buttonAction;
  jest.useFakeTimers({ now: new Date(2023, 2, 2, 12) });
  expect(action()).toBe('none');
  jest.setSystemTime(new Date(2023, 2, 3, 12));
  expect(action()).toBe('open-duvo');
});

test('leaves out wireless broadband and SIM cards without a device, but keeps pet trackers', () => {
  const data = [
    entry('router', {}, { msisdn: '1' }),
    entry(undefined, {}, { msisdn: '2' }),
    entry(undefined, {}, { msisdn: '473' }),
  ];
  const subscriptions = [
    { msisdn: '1', subscriptionType: 'FMBB' },
    { msisdn: '3', petTrackerInfo: {} },
  ];
  expect(read(data, subscriptions).devices?.map(({ key }) => key)).toEqual(['3']);
});

test('a failure shows at once, but not over devices that are known', () => {
  const error = new Error('down');
  expect(getMobileDeviceFrontpageValues({ isPending: false, error }, undefined, true)).toEqual({
    isLoading: false,
    error,
  });
  expect(getMobileDeviceFrontpageValues({ data: [], isPending: false, error }, [], false)).toEqual({
    isLoading: false,
    devices: [],
  });
});

test('a card describes its device, and its button opens what the device needs', async () => {
  const { visits, wrapper } = makeTestApp();
  const navigate = jest.fn();
  const data = [
    entry('a', { insurances: [insurance] }, { ...barred, network: '2G', type: 'MAIN' }),
    entry('b', { agreement: old, model: 'with a name that is much too long' }, { iccId: 'icc-a' }),
    entry('c', {}, { esimInfo: { hasQrCode: true } }),
    entry('pet', {}, { msisdn: '4790000003' }),
  ];
  const values = read(data, [{ msisdn: '4790000003', petTrackerInfo: {} }]);
  const { result } = renderHook(() => useMakeMobileDevicesCarouselContent(values, { navigate }, () => {}), {
    wrapper,
  });
  const cards = result.current.content ?? [];
  expect(cards.map(textsOf)).toEqual([
    ['Lysning a', '900 00 001', 'Main SIM', 'Screen cover', '2G SIM', 'SIM blocked', 'Open SIM'],
    ['Lysning with a name that is mu...', '900 00 001', 'DUVO'],
    ['Lysning c', '900 00 001', 'Open QR'],
    ['Pet tracking device', '900 00 003'],
  ]);
  // With the same key, one of two devices with the same SIM card would stay when it is no longer listed.
  expect(new Set(cards.map(({ key }) => key)).size).toBe(4);

  const [blocked, agreed, esim, pet] = cards as [StackItem, StackItem, StackItem, StackItem];
  press(blocked);
  press(esim);
  pet.props.onPress?.();
  const msisdn = '4790000001';
  expect(navigate.mock.calls).toEqual([
    ['BlockedSimCardOptions', { simMsisdn: msisdn, msisdn }],
    ['ESimActivationOverviewScreen', { iccId: 'icc-c', msisdn }],
    ['DeviceOverviewScreen', { imei: 'pet', msisdn: '4790000003' }],
  ]);
  press(agreed);
  await waitFor(() => expect(visits).toEqual([[expect.stringContaining('imei=b')]]));
});

test.each<[SegmentKey | undefined, string | undefined, string[] | undefined]>([
  ['mobile', '12', ['phone']],
  ['family', undefined, ['phone']],
  ['internet', '12', ['any', 'twelve']],
  ['tv', '12', ['any', 'twelve', 'twelve too']],
  ['tv', undefined, ['any']],
  ['lyndaro', '12', undefined],
  [undefined, '12', undefined],
])('segment %s with %s in view shows %j', (segment, inView, keys) => {
  const card = (key: string) => ({ type: 'stack', key, props: { slots: [] } }) as StackItem;
  const fixed: FixedDevicesResult = {
    isLoading: false,
    content: [
      { content: card('any') },
      { subscriptionKey: '12', content: card('twelve') },
      { subscriptionKey: '12_TV', content: card('twelve too') },
      { subscriptionKey: 'TV', content: card('none') },
    ],
  };
  const mobile = { isLoading: false, content: [card('phone')] };
  const { content } = makeDevicesCarouselContent(segment, inView, mobile, fixed);
  expect(content?.map(({ key }) => key)).toEqual(keys);
});

test('equipment of either platform; prices are asked for only while their subscription is in view', async () => {
  const product = 'GET /fixed-consumer/v1/me/subscriptions/BROADBAND/7';
  const wifi = {
    productOfferId: 1,
    name: 'Wifi 7',
    classifications: [{ classificationId: 475, classificationType: '10' }],
  };
  const { requests, wrapper } = makeTestApp({
    'GET /fixed-subscription/v1/devices': {
      devices: [{ id: 'd', subscriptionId: '5', deviceName: 'Router', rentalEquipment: false }, {}],
    },
    'GET /fixed-subscription/v2/subscriptions': { subscriptions: [] },
    'GET /fixed-consumer/v1/me/subscriptions': [
      {
        subscriptionIdentifier: { type: 'BROADBAND', value: 7 },
        subscriptionProduct: { accessType: 'FIBER' },
        addonProducts: [
          wifi,
          wifi,
          {
            productOfferId: 2,
            name: 'Support',
            classifications: [{ classificationId: 4, classificationType: '10' }],
          },
        ],
      },
    ],
    [product]: { addonProducts: [{ productOfferId: 1, monthlyListPrice: { price: 199 } }] },
  });
  const { result, rerender } = renderHook(({ id }) => useMakeFixedDevicesCarouselContent(id), {
    wrapper,
    initialProps: { id: '5' },
  });
  const texts = () => result.current.content?.map(({ content }) => textsOf(content));
  expect(texts()).toEqual([['Loading...']]);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(texts()).toEqual([['Router', 'You own this equipment']]);
  expect(requests).not.toContain(product);

  rerender({ id: '7' });
  const priced = ['Wifi 7', '199,-/mo.'];
  await waitFor(() => expect(texts()?.slice(1)).toEqual([priced, priced]));
  // With the same key, one of them would stay when another home comes into view.
  expect(new Set(result.current.content?.map(({ content }) => content.key)).size).toBe(3);
});

test('failed equipment says so until it is asked for again', async () => {
  const { answers, wrapper } = makeTestApp();
  const { result } = renderHook(() => useMakeFixedDevicesCarouselContent('5'), { wrapper });
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(result.current.content?.map(({ content }) => textsOf(content)[0])).toEqual([
    'Could not load devices',
  ]);
  answers['GET /fixed-subscription/v1/devices'] = { devices: [] };
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.content).toEqual([]));
});
