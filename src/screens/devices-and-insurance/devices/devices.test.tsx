import { screen, waitFor } from '@testing-library/react';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { DeviceOverviewScreen } from './DeviceOverviewScreen';
import { findDevice } from './findDevice';

const imei = '7';
const msisdn = '4790000001';
const texts = [{ type: 'ONE_LINE_DESCRIPTION', value: 'Two years' }];
const open = { barred: false, status: 'OPEN' };
const device = {
  handset: {
    imei,
    model: 'Pro 9',
    agreement: { texts },
    watchAgreement: {},
    insurances: [{ insuranceId: 81001, name: 'Plus' }],
  },
  simCard: { msisdn, iccId: '89', type: 'MAIN', inventoryProductId: 5, barringStatus: open },
};
const subscription = { subscriptionId: 3, roles: ['USER'] };

const handsets = 'GET /handsets/v1/';
const subscriptionRead = `GET /mobile-subscription/v1/tel:${msisdn}` as const;
const equipment = 'GET /ostrik-subscription/v1/info';

test('a device that can’t be read is tried again, and then leads to its agreements', async () => {
  const { answers, show, visits } = makeTestApp({
    [subscriptionRead]: subscription,
    [equipment]: refuse(404),
  });
  show(DeviceOverviewScreen, { imei, msisdn });
  await screen.findByText('Refused');
  answers[handsets] = [device];
  await press('Try again');
  await press('Two years');
  await press('Plus');
  expect(visits).toEqual([
    ['AgreementDetailsScreen', { imei, agreementType: 'watch' }],
    ['HandsetInsuranceDetailsScreen', { imei, insuranceId: '81001' }],
  ]);
  expect(screen.queryByText('Cancel SIM card')).toBeNull();
  expect(screen.queryByText('Could not load Ostrik')).toBeNull();
});

test('a failed read of the employer’s equipment shows only where there is some', async () => {
  const { answers, client, show } = makeTestApp({
    [handsets]: [device],
    [subscriptionRead]: { ...subscription, hasOstrik: true },
    [equipment]: refuse(500),
  });
  show(DeviceOverviewScreen, { imei, msisdn });
  await screen.findByText('Could not load Ostrik');
  answers[equipment] = { phoneNumber: '90000001', organizationName: 'Verkstedet' };
  await client.refetchQueries();
  await screen.findByText('Equipment from Verkstedet');
});

test.each([
  ['unknown', { imei: '8', msisdn }],
  ['unnamed', {}],
])('the page of an %s device says that nothing is there', async (_, params) => {
  const { show } = makeTestApp({ [handsets]: [device], [equipment]: refuse(404) });
  show(DeviceOverviewScreen, params);
  await screen.findByText('Nothing is here now');
});

test('a pet tracker shows the details of its subscription, and its SIM card can only be blocked', async () => {
  const { requests, show } = makeTestApp({
    [handsets]: [device],
    [subscriptionRead]: {
      ...subscription,
      petTrackerInfo: { petName: 'Pepper', serialNumberOfTracker: 'PT-1' },
      simcards: [{ msisdn, iccId: '8947', simCardType: 'MAIN' }],
    },
  });
  show(DeviceOverviewScreen, { imei, msisdn });
  for (const text of ['Pepper', 'PT-1', '8947', 'Block SIM card']) await screen.findByText(text);
  expect(screen.queryByText('Replace SIM card')).toBeNull();
  await waitFor(() => expect(requests).toContain(equipment));
  expect(requests.filter((request) => /puk/i.test(request))).toEqual([]);
});

test('a device is found with the SIM card that has the number, also without an IMEI', () => {
  const other = { ...device, simCard: { msisdn: '4790000002' } } as never;
  const devices = [other, device] as never;
  expect(findDevice(devices, imei, msisdn)).toBe(device);
  expect(findDevice(devices, imei, undefined)).toBe(other);
  expect(findDevice(devices, '', '90000001')).toBe(device);
  expect(findDevice(devices, undefined, undefined)).toBeUndefined();
});
