import { act, cleanup, screen, waitFor } from '@testing-library/react';
import type { ScreenProps } from '@/framework/navigation/types';
import { fill, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { usePhoneNumberPickerScreenDelegate } from '@/screens/shop/model/pickerDelegates';
import { FFSelectSubscriptionScreen } from './FFSelectSubscriptionScreen';
import { TransferPhoneNumberScreen } from './TransferPhoneNumberScreen';

const check = (number: string) =>
  `GET /mobile-subscription/v1/new/alternatives/${number}/numbervalidator` as const;
const reserve = 'GET /mobile-order/v2/numbers/reserve';
const field = /Type your phone number/;

const picked = jest.fn();
function AwaitedPicker(props: ScreenProps<'TransferPhoneNumberScreen'>) {
  usePhoneNumberPickerScreenDelegate(() => {}, undefined, undefined, picked);
  return <TransferPhoneNumberScreen {...props} />;
}

function open(answers: Answers) {
  const app = makeTestApp({
    'GET /mobile-subscription/v1/': [],
    'GET /mobile-subscription/v1/new/alternatives': [],
    ...answers,
  });
  picked.mockClear();
  app.show(AwaitedPicker, { productId: 7, userId: 'u1' });
  return app;
}

test('a number to keep must be transferable', async () => {
  open({
    [check('90000001')]: { status: 'BELONGS_TO_ANOTHER_PERSON' },
    [check('90000002')]: { canBeUsed: true },
    [check('90000003')]: { status: 'INVALID_NUMBER' },
    [check('47900000')]: neverAnswer,
  });
  const input = await screen.findByLabelText(field);
  // A browser then fills in eight digits alone.
  expect(input.getAttribute('autocomplete')).toBe('tel-national');
  expect(screen.queryByText('Invalid phone number')).toBeNull();
  await fill(field, '900 0001');
  await screen.findByText('Invalid phone number');
  // With the country code first, eight digits are checked while the last two are typed.
  await fill(field, '47900000');
  await fill(field, '4790000002');
  await screen.findByText('Invalid phone number');
  await fill(field, '90000001');
  await screen.findByText('Number is not available');
  expect(isDisabled('Continue')).toBe(true);
  await fill(field, '90000002');
  await screen.findByText('Transfer from another operator');
  await fill(field, '90000003');
  await screen.findByText('Number is not available');
  expect(isDisabled('Continue')).toBe(true);
  await fill(field, '90000002');
  await screen.findByText('Transfer from another operator');
  await press('Continue');
  expect(picked.mock.calls).toEqual([['90000002', 'import', 'u1']]);
});

test('subscriptions that can’t be read don’t count as none to change', async () => {
  open({ 'GET /mobile-subscription/v1/': undefined });
  await screen.findByText('Change existing subscription');
});

test('after too many checks no more are sent until the screen is opened again', async () => {
  const { answers, requests, show } = open({ [check('90000001')]: refuse(429, { errorCode: 42 }) });
  await fill(field, '90000001');
  await screen.findByText('Too many attempts');
  await fill(field, '90000002');
  expect(isDisabled('Continue')).toBe(true);
  expect(requests).not.toContain(check('90000002'));

  cleanup();
  answers[check('90000001')] = { canBeUsed: true };
  show(AwaitedPicker, { productId: 7 });
  await fill(field, '90000001');
  await screen.findByText('Transfer from another operator');
  expect(isDisabled('Continue')).toBe(false);
});

test('only newly reserved numbers that aren’t in the cart are offered, for a fee that shows', async () => {
  const offers = [['90000001', '90000002'], ['90000003']];
  const prices = [{ type: 'ESTABLISHMENT_FEE_NEW_NUMBER', price: 100 }];
  const { answers, preferences } = open({
    'GET /mobile-subscription/v1/new/alternatives': [
      { subscriptions: [{ subscriptionProductId: 7, prices }] },
    ],
    [reserve]: () => ({ numbers: offers.shift()?.map((startMsisdn) => ({ startMsisdn })) }),
  });
  act(() => preferences.set('shoppingCartContent', [{ status: 'complete', msisdn: '4790000001' }]));
  await screen.findByText(/type in your existing mobile number/);
  await press('New number');
  await screen.findByText(/fee for new number.* 100/);
  await screen.findByText('900 00 002');
  expect(screen.queryByText('900 00 001')).toBeNull();
  await press('Refresh numbers');
  await screen.findByText('900 00 003');
  await press('Continue');
  expect(picked.mock.calls).toEqual([['90000003', 'new', 'u1']]);

  answers[reserve] = { numbers: [] };
  await press('Refresh numbers');
  await screen.findByText('Nothing is here now');
  expect(isDisabled('Continue')).toBe(true);
  answers[reserve] = undefined;
  await press('Refresh numbers');
  await screen.findByText('Try again');
  await waitFor(() => expect(isDisabled('Continue')).toBe(true));
});

const line = (msisdn: string) => ({ msisdn, name: 'Plan', roles: ['OWNER'], subscriptionType: 'VOICE' });
const users = (msisdn: string) => `GET /mobile-subscription/v1/tel:${msisdn}/users` as const;

test('one’s own number can be chosen whatever is known of its user’s name', async () => {
  const { show } = makeTestApp({
    'GET /mobile-subscription/v1/': [line('4790000001'), line('4790000002')],
    [users('4790000001')]: { user: 'u1', userCustomer: {} },
    [users('4790000002')]: { user: 'u2', userCustomer: { lastName: 'Li' } },
  });
  show(FFSelectSubscriptionScreen, { productId: 7 });
  await screen.findByText('Unknown');
  await screen.findByText('Li');
  expect(screen.getAllByText('Plan')).toHaveLength(2);
});

test('no number can be chosen while another is read again, which may then stand in its place', async () => {
  const { answers, show } = makeTestApp({
    'GET /mobile-subscription/v1/': [line('4790000001'), line('4790000002')],
    [users('4790000002')]: { user: 'u2', userCustomer: { lastName: 'Li' } },
  });
  show(FFSelectSubscriptionScreen, { productId: 7 });
  await screen.findByText('Li');
  answers[users('4790000001')] = neverAnswer;
  await press('Try again');
  await waitFor(() => expect(screen.queryByText('Li')).toBeNull());
});

test('a list that is read again selects no other number, whether one arrives or the selected one can’t change any more', async () => {
  const [first, second] = [line('4790000001'), line('4790000002')];
  const { answers, show } = makeTestApp({
    'GET /mobile-subscription/v1/': [first, second],
    [users('4790000002')]: { user: 'u2', userCustomer: { lastName: 'Li' } },
  });
  show(FFSelectSubscriptionScreen, { productId: 7 });
  const findSelected = () => screen.queryByRole('radio', { checked: true })?.textContent;
  await screen.findByText('Li');
  expect(findSelected()).toContain('Li');
  answers[users('4790000001')] = { user: 'u1', userCustomer: { lastName: 'Bø' } };
  await comeBackAfter(2);
  await screen.findByText('Bø');
  expect(findSelected()).toContain('Li');
  const quarantineInfo = { isQuarantined: true, expiryDate: new Date(9999, 11, 31) };
  answers['GET /mobile-subscription/v1/'] = [first, { ...second, quarantineInfo }];
  await comeBackAfter(2);
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(1));
  expect(findSelected()).toBeUndefined();
  expect(screen.queryByText(/9999/)).toBeNull();
});
