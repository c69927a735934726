import { act, screen, waitFor } from '@testing-library/react';
import { currentLanguage$ } from '@/core/texts/getString';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { AgreementDetailsScreen } from './AgreementDetailsScreen';
import { DevicesWithDuvoOverviewScreen } from './DevicesWithDuvoOverviewScreen';
import { makeAgreementInfoSectionContent } from './makeAgreementInfoSectionContent';

const hardware = { imei: '7', manufacturer: 'Lysning', model: 'Pro 9' };
const prices = { monthlyListPrice: { value: 399 } };
const period = { validFrom: new Date(2023, 0, 15), validTo: new Date(2025, 0, 15) };
const agreement = {
  hardware,
  prices,
  ...period,
  roles: ['USER'],
  owner: { type: 'COMPANY', name: 'Verftet' },
};

const service = 'GET /hardware-subscriptions/v1/users/myself';
const duvo = `${service}/duvo-subscriptions` as const;
const downPayments = `${service}/downpayment-subscriptions` as const;

describe('the price and paid installments of a device', () => {
  beforeEach(() => currentLanguage$.set('en'));

  test.each([
    [
      'during the agreement',
      new Date(2024, 2, 1),
      { prices, ...period },
      ['399,-/mo.', 'Jan 15, 2025', '14 of 24 installments'],
    ],
    [
      'after the end',
      new Date(2026, 2, 1),
      { prices, ...period },
      ['399,-/mo.', 'Jan 15, 2025', '24 of 24 installments'],
    ],
    [
      'of an agreement that goes on',
      new Date(2024, 2, 1),
      { prices, ...period, validTo: new Date(9999, 11, 31) },
      ['399,-/mo.'],
    ],
    ['without a start', new Date(2024, 2, 1), { prices: {}, validTo: period.validTo }, ['Jan 15, 2025']],
    ['with a fee of 0', new Date(2024, 2, 1), { prices: { monthlyListPrice: { value: 0 } } }, []],
    ['without an agreement', new Date(2024, 2, 1), undefined, []],
  ])('%s', (_, now, paid, expected) => {
    jest.useFakeTimers({ now });
    const info = makeAgreementInfoSectionContent('7', paid && { hardware, ...paid });
    const rows = JSON.stringify(info).matchAll(/"textRight":"([^"]*)"/g);
    expect(Array.from(rows, ([, text]) => text)).toEqual([...expected, '7']);
  });
});

test('only the owner can exchange a device', async () => {
  const { answers, client, locator, show, visits } = makeTestApp({
    [duvo]: { duvoSubscriptions: [agreement] },
  });
  const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  show(AgreementDetailsScreen, { imei: '7', agreementType: 'duvo' });
  await screen.findByText(/owned by Verftet/);
  expect(screen.queryByText('DUVO now')).toBeNull();
  answers[duvo] = { duvoSubscriptions: [{ ...agreement, roles: ['OWNER'] }] };
  await act(() => client.refetchQueries());
  await press('DUVO now');
  expect(screen.queryByText(/owned by/)).toBeNull();
  expect(visits).toMatchObject([[expect.stringContaining('imei=7')]]);
  expect(trackEvent).toHaveBeenCalledWith(
    'duvo_initiated',
    expect.objectContaining({ phone_swapped: 'Lysning Pro 9' }),
  );
});

test('an agreement that the list of an earlier visit lacks is waited for, or can be read again', async () => {
  const { answers, show } = makeTestApp({ [duvo]: {} });
  const { unmount } = show(AgreementDetailsScreen, { imei: '7', agreementType: 'duvo' });
  await screen.findByText('IMEI');
  unmount();
  await comeBackAfter(90);
  let answer = () => {};
  answers[duvo] = () => new Promise((resolve) => (answer = () => resolve(refuse())));
  show(AgreementDetailsScreen, { imei: '7', agreementType: 'duvo' });
  expect(screen.queryByText('IMEI')).toBeNull();
  await act(async () => answer());
  answers[duvo] = { duvoSubscriptions: [agreement] };
  await press('Try again');
  await screen.findByText('399,-/mo.');
});

test('a watch shows nothing of the DUVO agreement on the same device', async () => {
  const { show } = makeTestApp({ [duvo]: { duvoSubscriptions: [{ ...agreement, roles: ['OWNER'] }] } });
  const { unmount } = show(AgreementDetailsScreen, { imei: '7', agreementType: 'duvo' });
  await screen.findByText('DUVO now');
  screen.getByText('399,-/mo.');
  unmount();
  show(AgreementDetailsScreen, { imei: '7', agreementType: 'watch' });
  await screen.findByText('IMEI');
  expect(screen.queryByText('399,-/mo.')).toBeNull();
  expect(screen.queryByText('DUVO now')).toBeNull();
});

test('agreements of one kind show while the others can’t be read, and while they are read again', async () => {
  const { answers, show, visits } = makeTestApp({
    [downPayments]: { downPayments: [{ ...agreement, hardware: { ...hardware, imei: '8' } }] },
  });
  show(DevicesWithDuvoOverviewScreen);
  await press('Pro 9');
  expect(visits).toEqual([['AgreementDetailsScreen', { imei: '8', agreementType: 'downpayment' }]]);
  let answer = () => {};
  answers[duvo] = () =>
    new Promise((resolve) => (answer = () => resolve({ duvoSubscriptions: [agreement] })));
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  screen.getByText('Pro 9');
  await act(async () => answer());
  await waitFor(() => expect(screen.getAllByText('Pro 9')).toHaveLength(2));
});

test('a customer without agreements is told so', async () => {
  makeTestApp({ [duvo]: {}, [downPayments]: {} }).show(DevicesWithDuvoOverviewScreen);
  await screen.findByText('Nothing is here now');
});
