import { act, screen, waitFor } from '@testing-library/react';
import type { DeductionRule } from '@/api-client/services/invoice-control/types';
import { isChecked, isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { InvoiceControlDeductionLevelScreen } from './InvoiceControlDeductionLevelScreen';
import { InvoiceControlMonthlyOverviewScreen } from './InvoiceControlMonthlyOverviewScreen';
import { InvoiceControlNotificationSettingsScreen } from './InvoiceControlNotificationSettingsScreen';
import { InvoiceControlOverviewScreen } from './InvoiceControlOverviewScreen';
import { makeDistributionRule } from './makeDistributionRule';

const countries = [
  {
    isoCodeAlpha2: 'DK',
    isoCodeAlpha3: 'DNK',
    countryNameEnglish: 'Denmark',
    countryNameNorwegian: 'Danmark',
  },
  {
    isoCodeAlpha2: 'SE',
    isoCodeAlpha3: 'SWE',
    countryNameEnglish: 'Sweden',
    countryNameNorwegian: 'Sverige',
  },
];

test.each<[Partial<DeductionRule>, string[]]>([
  [{}, ['Payer: Business']],
  [{ value: 0 }, ['Payer: Employee']],
  [{ value: 250 }, ['Payer: Cost Sharing', 'Covered by business: 250,00 kr']],
  [
    { contentExceptions: [{ contentItem: 'Bus' }, { contentItem: 'Parking' }], countryExceptions: [] },
    ['Payer: Business', 'Exceptions always covered: Bus, Parking'],
  ],
  [{ countryExceptions: ['SWE', 'DNK'] }, ['Payer: Business', 'Exceptions always covered: Denmark, Sweden']],
  [
    { contentExceptions: [{ contentItem: 'Bus' }], countryExceptions: ['SWE', 'XXX'] },
    ['Payer: Business', 'Exceptions always covered: Content: Bus.', 'Countries: Sweden'],
  ],
])('the rule %j reads %j', (facts, expected) => {
  makeTestApp();
  const { supportList = [] } = (makeDistributionRule({ levelId: 1, ...facts }, countries).props ?? {}) as {
    supportList?: { leftBoldText?: string; support?: string }[];
  };
  expect(
    supportList.map(({ leftBoldText, support }) => [leftBoldText, support].filter(Boolean).join(' ')),
  ).toEqual(expected);
});

const lines = 'GET /mobile-subscription/v1/';
const history = 'GET /invoice-control/v2/subscriptions/7/deduction-summaries';
const line = { msisdn: '44180230', subscriptionId: 7, invoiceControlVersion: 2, roles: ['USER'] };

test('without a number, the number picker replaces the screen', async () => {
  const { navigation, show } = makeTestApp({ [lines]: [line] });
  show(InvoiceControlOverviewScreen);
  await waitFor(() =>
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: 'SelectionSubscriptionScreen',
      params: { showOnlySubscriptionsWhich: 'hasInvoiceControl' },
    }),
  );
  expect(navigation.getRootState()?.routes).toHaveLength(2);
});

test('an unknown number and a history that can’t be read are errors; an empty one is not', async () => {
  const { answers, show } = makeTestApp({ [lines]: [line] });
  const { unmount } = show(InvoiceControlOverviewScreen, { msisdn: '44180999' });
  await screen.findByText(/441 80 999 not found/);
  unmount();
  show(InvoiceControlOverviewScreen, { msisdn: `47${line.msisdn}` });
  await screen.findByText('Refused');
  answers[history] = [];
  await press('Try again');
  await screen.findByText('No costs');
});

test('a month shows what the employee pays, level by level', async () => {
  const details = [
    { levelId: 1, levelName: 'Subscription', deductionAmount: 0 },
    { levelId: 2, levelName: 'Use abroad', deductionAmount: 149 },
  ];
  const { answers, show, visits } = makeTestApp();
  show(InvoiceControlMonthlyOverviewScreen, { subscriptionId: 7, deductionRunId: 8 });
  answers['GET /invoice-control/v2/subscriptions/7/deductions/8'] = {
    invoiceMonth: new Date(2024, 2, 1),
    totalDeductionAmount: 149,
    deductionDetails: details,
  };
  await press('Try again');
  await press('Use abroad');
  expect(screen.queryByText('Subscription')).toBeNull();
  await screen.findByText('Total in march');
  const level = { subscriptionId: 7, deductionId: 8, levelId: 2, screenTitle: 'March 2024' };
  expect(visits).toEqual([['InvoiceControlDeductionLevelScreen', level]]);
});

test.each([
  [0, undefined],
  [200, '-200,00 kr'],
])('of a level the company pays %s, which is taken off: %s', async (businessPaysAmount, shown) => {
  const { show } = makeTestApp({
    'GET /invoice-control/v2/subscriptions/7/deductions/8/levels/2': {
      levelName: 'Use abroad',
      businessPaysAmount,
      deductionAmount: 1234,
    },
  });
  show(InvoiceControlDeductionLevelScreen, { subscriptionId: 7, deductionId: 8, levelId: 2 });
  await screen.findByText('1 234,00 kr');
  expect(screen.queryByText('Company pays') !== null).toBe(shown !== undefined);
  if (shown) screen.getByText(shown);
  expect(screen.queryByText('Total employee')).toBeNull();
});

const preferences = '/invoice-control/v2/users/70/preferences';
const settings = (notifyOnDeduction?: string) => ({
  'GET /customers/v1/': { customerIds: { belmoId: '70' } },
  [`GET ${preferences}`]: { notifyOnDeduction },
});

test('quick taps on the switch are sent as one change, and the last frequency is restored', async () => {
  const { answers, show, writes } = makeTestApp(settings('ALWAYS'));
  // Reads give the old value for some seconds.
  answers[`PATCH ${preferences}`] = {};
  show(InvoiceControlNotificationSettingsScreen);
  await press('Notifications', 3);
  await waitFor(() => expect(isDisabled('Every month')).toBe(true));
  await waitFor(() => expect(isDisabled('Notifications')).toBe(false));
  await press('Notifications');
  await waitFor(() => expect(writes).toHaveLength(2));
  expect(writes.map(([, body]) => body)).toEqual([
    { notifyOnDeduction: 'NEVER' },
    { notifyOnDeduction: 'ALWAYS' },
  ]);
});

test('a frequency that can’t be saved is set back, unless the service has it all the same', async () => {
  const { answers, client, show } = makeTestApp(settings());
  answers[`PATCH ${preferences}`] = refuse(503);
  show(InvoiceControlNotificationSettingsScreen);
  await press('Every month');
  await screen.findByText('Error code: 503000');
  await waitFor(() => expect(isChecked('Every month')).toBe(false));
  expect(isChecked('When there is a salary deduction')).toBe(true);
  expect(isChecked('Notifications')).toBe(false);
  answers[`PATCH ${preferences}`] = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
  await press('Every month');
  await screen.findByText(/may have gone through/);
  Object.assign(answers, settings('ALWAYS'));
  await act(() => client.refetchQueries());
  expect(isChecked('Every month')).toBe(true);
  answers[`PATCH ${preferences}`] = neverAnswer;
  await press('When there is a salary deduction');
  await waitFor(() => expect(isChecked('When there is a salary deduction')).toBe(true));
});
