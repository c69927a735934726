import { act, screen, waitFor } from '@testing-library/react';
import type { UnbilledUsageRecord } from '@/api-client/services/mobile-usage/types';
import { wait } from '@/core/wait';
import { device } from '@/platform/simulated-phone/device';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { UsageEventsScreen } from '../events/UsageEventsScreen';
import { DeviceDataUsageListScreen } from './DeviceDataUsageListScreen';
import { UsageHomeDataScreen } from './UsageHomeDataScreen';
import { UsageScreen } from './UsageScreen';

const msisdn = '42000001';
const subscription = `/mobile-subscription/v1/tel:${msisdn}`;
const usage = `/mobile-usage/v2/tel:${msisdn}`;
const products = `/mobile-product/v2/tel:${msisdn}`;

const record = (type: UnbilledUsageRecord['type'], facts: Partial<UnbilledUsageRecord>) => ({
  type,
  isRoaming: false,
  headerId: type,
  text: type,
  ...facts,
});
const records = [
  record('TALK', { duration: 65, events: 2, amount: 10 }),
  record('SMS', { events: 1, amount: 0 }),
];

const answers = {
  [`GET ${subscription}`]: { msisdn, name: 'Skedra', isCorporate: false, roles: ['USER'] },
  [`GET ${subscription}/prices`]: { prices: [{ type: 'MONTHLY_ACTUAL_PRICE', price: 300 }], campaigns: [] },
  [`GET ${usage}/unbilledmonthly`]: { records },
  [`GET ${usage}/usage`]: [],
  [`GET ${products}/products`]: {},
  [`GET ${products}/inventory/costs`]: [],
  'GET /handsets/v1/': [],
} as const;
const noEvents = Object.fromEntries(
  ['TALK', 'OTHER', 'SMS', 'MMS'].map((type) => [`GET ${usage}/unbilled/${type}`, { records: [] }]),
);

test('the total isn’t shown while a part is missing, but the other parts are', async () => {
  const app = makeTestApp({ ...answers, [`GET ${usage}/unbilledmonthly`]: refuse(503) });
  app.show(UsageScreen, { msisdn });
  await screen.findByText('300,00 kr');
  expect(screen.queryByText('0,00 kr')).toBeNull();
  Object.assign(app.answers, answers);
  await press('Try again');
  await screen.findByText('310,00 kr');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('after a time without any answer one press reads all the costs', async () => {
  const paths = Object.keys(answers);
  const app = makeTestApp(Object.fromEntries(paths.map((path) => [path, refuse(503)])));
  app.show(UsageScreen, { msisdn });
  await screen.findByText('Try again');
  Object.assign(app.answers, answers);
  await press('Try again');
  await screen.findByText('310,00 kr');
});

test.each([
  ['the month', UsageScreen, {}, '342,00 kr', ['37,00 kr', '5,00 kr', '300,00 kr']],
  ['Norway and the EU', UsageHomeDataScreen, {}, '37,00 kr', ['10,00 kr', '20,00 kr']],
  // Their special calls are taken from the balance at once.
  ['a prepaid number', UsageHomeDataScreen, { isPrepaid: true }, '17,00 kr', ['10,00 kr']],
])('the total of %s holds all its parts', async (_, Screen, facts, total, parts) => {
  const { show } = makeTestApp({
    ...answers,
    ...noEvents,
    [`GET ${subscription}`]: { ...answers[`GET ${subscription}`], ...facts },
    [`GET ${usage}/unbilledmonthly`]: {
      records: [
        ...records,
        record('OTHER', { events: 1, amount: 20 }),
        record('DATA', { amount: 7 }),
        record('TALK', { duration: 60, events: 1, amount: 5, isRoaming: true }),
      ],
    },
  });
  show(Screen as typeof UsageScreen, { msisdn });
  await screen.findByText(total);
  for (const part of parts) screen.getByText(part);
});

test('what a plan includes is told before it is first used', async () => {
  const included = [{ trafficType: 'DATA', quotaType: 'PERIODIC', value: 10, unit: 'GB' }];
  const plan = { ...answers[`GET ${subscription}`], included };
  makeTestApp({ ...answers, ...noEvents, [`GET ${subscription}`]: plan }).show(UsageHomeDataScreen, {
    msisdn,
  });
  await screen.findByText('10 GB remains');
});

const used = {
  usageType: 'DATA',
  counterType: 'INCLUDED_IN_SUBSCRIPTION',
  usage: { consumed: 1, unit: 'GB' },
};

test.each([
  ['is late', neverAnswer, []],
  ['can’t be read', refuse(503), []],
  ['is late, but not its use', neverAnswer, [used]],
])('data is called neither pay as you go nor unlimited where the plan %s', async (_, answer, counters) => {
  const app = makeTestApp({
    ...answers,
    ...noEvents,
    [`GET ${subscription}`]: answer,
    [`GET ${usage}/usage`]: counters,
  });
  app.show(UsageHomeDataScreen, { msisdn });
  await waitFor(() => expect(app.client.getQueryData([`${usage}/usage`])).toEqual(counters));
  await waitFor(() => expect(app.client.isFetching()).toBe(answer === neverAnswer ? 1 : 0));
  expect(screen.queryByText(/Pay as you go|Unlimited/)).toBeNull();
});

test.each([
  ['VOICE', {}, refuse(503)],
  ['M2M', { errorCode: 1 }, []],
])('hidden prices of %s are no failure, even before it is known who pays', async (type, reason, devices) => {
  const line = { msisdn, isCorporate: true, roles: ['USER'], subscriptionType: type };
  const { show } = makeTestApp({
    ...answers,
    [`GET ${subscription}`]: () => wait(500).then(() => line),
    [`GET ${subscription}/prices`]: refuse(403, reason),
    'GET /handsets/v1/': devices,
  });
  show(UsageScreen, { msisdn });
  await expect(screen.findByText('Try again', undefined, { timeout: 400 })).rejects.toThrow();
  await screen.findByText('excl. VAT');
  expect(await screen.findAllByText('10,00 kr')).toHaveLength(2);
  expect(screen.queryByText('Try again')).toBeNull();
});

describe('the way to single calls', () => {
  const talk = { [`GET ${usage}/unbilled/TALK`]: { records: records.slice(0, 1) } };

  test('opens where there are some', async () => {
    const { show, visits } = makeTestApp({
      ...answers,
      ...noEvents,
      ...talk,
      [`GET ${usage}/unbilled/events`]: [{ event: '42000002' }],
    });
    show(UsageHomeDataScreen, { msisdn });
    await press('Calls');
    const params = { msisdn, trafficType: 'TALK', areaZone: 'NATIONAL' };
    expect(visits).toEqual([['UsageEventsScreen', params]]);
  });

  test.each([
    ['is closed to all but the user', 18, 0],
    ['can be looked for again after a failure', 503, 1],
  ])('%s', async (_, errorCode, errors) => {
    const { requests, show } = makeTestApp({
      ...answers,
      ...noEvents,
      ...talk,
      [`GET ${usage}/unbilled/events`]: refuse(403, { errorCode }),
    });
    show(UsageHomeDataScreen, { msisdn });
    await screen.findByText('1 minute 5 seconds');
    await waitFor(() => expect(requests).toContain(`GET ${usage}/unbilled/events`));
    await waitFor(() => expect(screen.queryAllByText('Try again')).toHaveLength(errors));
    expect(screen.getByText('Calls').closest('[role=button]')).toBeNull();
  });
});

describe('single events', () => {
  const show = (events: unknown, trafficType: 'TALK' | 'OTHER' | 'DATA' = 'TALK') => {
    const app = makeTestApp({
      [`GET ${usage}/unbilled/${trafficType}`]: {
        records: [record(trafficType, { events: 3 }), record(trafficType, { events: 9, isRoaming: true })],
      },
      [`GET ${usage}/unbilled/events`]: events,
    });
    app.show(UsageEventsScreen, { msisdn, trafficType, areaZone: 'NATIONAL' });
  };
  const at = (hours: number, minutes: number) => new Date(2026, 2, 5, hours, minutes);

  test('are listed with the newest first, and with names once the user allows it', async () => {
    device.set({ permissionAnswer: 'granted' });
    show([
      { event: '90000001', time: at(8, 0), amount: 0, duration: { minutes: 1, seconds: 5 } },
      { event: '42000003', time: undefined, amount: 0, duration: {} },
      { event: '42000002', time: at(12, 30), amount: 14.9, duration: { hours: 1 } },
    ]);
    await screen.findByText('14,90 kr');
    expect(screen.getAllByText(/^\d{3} \d\d \d{3}$/).map(({ textContent }) => textContent)).toEqual([
      '420 00 002',
      '900 00 001',
      '420 00 003',
    ]);
    screen.getByText('05 march, 12:30');
    screen.getByText('1 minute 5 seconds');
    await press('Show names from my contacts');
    await screen.findByText('900 00 001 - Kari Nordmann');
    expect(screen.queryByText('Show names from my contacts')).toBeNull();
  });

  test('are all listed, however many there are', async () => {
    const events = Array.from({ length: 120 }, (_, index) => ({ event: `Service ${index}`, duration: {} }));
    const app = makeTestApp({
      [`GET ${usage}/unbilled/OTHER`]: { records: [record('OTHER', { events: events.length })] },
      [`GET ${usage}/unbilled/events`]: ({ query }: { query: { startRow: string; endRow: string } }) =>
        events.slice(Number(query.startRow), Number(query.endRow)),
    });
    app.show(UsageEventsScreen, { msisdn, trafficType: 'OTHER', areaZone: 'NATIONAL' });
    await screen.findByText('Service 119');
    expect(screen.getAllByText(/^Service/)).toHaveLength(events.length);
  });

  test('of special numbers are named by the service', async () => {
    show([{ event: 'Parking 24', time: at(8, 0), amount: 20, duration: {} }], 'OTHER');
    await screen.findByText('Parking 24');
    expect(screen.queryByText('0 seconds')).toBeNull();
  });

  test('say so where there are none', async () => {
    show([]);
    await screen.findByText('Nothing is here now');
  });

  test('of data tell how much it was', async () => {
    show([{ event: 'Internet', time: at(8, 0), amount: 0, volumeInKb: 2048 }], 'DATA');
    await screen.findByText('2 MB');
  });

  test.each([
    ["Can't show call details", '18'],
    ['Try again', 503],
  ])('that are refused say "%s"', async (text, errorCode) => {
    show(refuse(403, { errorCode: errorCode as number }));
    await screen.findByText(text);
  });
});

test('devices show what their own card has used', async () => {
  const card = (type: string, number?: string) => ({
    msisdn: number,
    type,
    subscription: { msisdn: `47${msisdn}` },
  });
  makeTestApp({
    'GET /handsets/v1/': [
      { simCard: card('MAIN'), handset: { imei: '1', vendor: 'Torden', model: 'X2' } },
      { simCard: card('TWIN', '42000009') },
      { simCard: card('DATACARD1', '42000008') },
      { simCard: card('DATACARD1') },
      { simCard: { msisdn: '43', subscription: { msisdn: '43' } }, handset: { imei: '2', model: 'Other' } },
    ],
    [`GET ${usage}/unbilled/simusage`]: {
      usagePrSims: [
        { msisdnForSim: `47${msisdn}`, records: [{ type: 'DATA', volume: 1024 ** 3 }, { type: 'TALK' }] },
        { msisdnForSim: '42000009', records: [{ type: 'DATA', volume: 1024 ** 2 }] },
      ],
    },
  }).show(DeviceDataUsageListScreen, { msisdn });
  await screen.findByText('Torden X2');
  screen.getByText('420 00 001 Main SIM');
  screen.getByText('1 GB');
  screen.getByText('Twin SIM');
  screen.getByText('1 MB');
  screen.getByText('0 MB');
  screen.getByText('Unknown');
  expect(screen.queryByText('Other')).toBeNull();
});

test('devices that an earlier answer lacks are waited for, or can be read again', async () => {
  const path = 'GET /handsets/v1/';
  const { answers, show } = makeTestApp({ [path]: [], [`GET ${usage}/unbilled/simusage`]: {} });
  const { unmount } = show(DeviceDataUsageListScreen, { msisdn });
  await screen.findByText('Nothing is here now');
  unmount();
  await comeBackAfter(90);
  let answer = () => {};
  answers[path] = () => new Promise((resolve) => (answer = () => resolve(refuse())));
  show(DeviceDataUsageListScreen, { msisdn });
  expect(screen.queryByText('Nothing is here now')).toBeNull();
  await act(async () => answer());
  answers[path] = [{ simCard: { msisdn, type: 'MAIN', subscription: { msisdn } } }];
  await press('Try again');
  await screen.findByText('Main SIM');
});
