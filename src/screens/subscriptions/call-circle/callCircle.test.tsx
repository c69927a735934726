import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { getGetMobileSubscriptionQueryKey } from '@/api-client';
import { device } from '@/platform/simulated-phone/device';
import type { DeviceContact } from '@/platform/types';
import { fill, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import type { Answers } from '@/screens/shared/testing/serveAnswers';
import { getContactNameFromPhone } from '../model/getContactNameFromPhone';
import { CallCircleScreen } from './CallCircleScreen';

const contact = (firstName: string, ...phoneNumbers: string[]): DeviceContact => ({
  name: firstName,
  firstName,
  lastName: 'Li',
  phoneNumbers,
});

test('a contact is found by each way to write a number', async () => {
  device.set({
    permissions: { contacts: 'granted' },
    contacts: [contact('Ada', '43221071'), contact('Bo', '+47 432 21 071'), contact('Cleo', '43221072')],
  });
  expect(await getContactNameFromPhone('43221071')).toBe('Bo Li');
  expect(await getContactNameFromPhone('+4743221072')).toBe('Cleo Li');
  expect(await getContactNameFromPhone('43221073')).toBeUndefined();
  await expect(getContactNameFromPhone('12')).rejects.toThrow();
});

const path = '/mobile-subscription/v1/tel:43221060';
const circle = {
  name: 'Friends',
  sizeOfCallCircle: 3,
  numbers: [
    { msisdn: '43221071', locked: true, unlocksAt: new Date(2027, 0, 12) },
    { msisdn: '43221072', locked: false },
  ],
};

function show(answers: Answers = {}, subscription = {}) {
  const app = makeTestApp({
    [`GET ${path}`]: { roles: ['OWNER'], prepaidCallCircle: circle, ...subscription },
    [`POST ${path}/prepaid/callcircle/validation`]: {},
    ...answers,
  });
  const trackEvent = jest.spyOn(app.locator.getAnalyticsService(), 'trackEvent');
  app.show(CallCircleScreen, { msisdn: '43221060' });
  return { ...app, trackEvent };
}
const field = () => document.querySelector('input');

test('a circle that was empty on an earlier visit is counted once it is read again', async () => {
  let answer = () => {};
  const subscription = { roles: ['OWNER'], prepaidCallCircle: circle };
  const app = makeTestApp({
    [`GET ${path}`]: () => new Promise((resolve) => (answer = () => resolve(subscription))),
  });
  const earlier = { ...subscription, prepaidCallCircle: { ...circle, numbers: [] } } as never;
  app.client.setQueryData(getGetMobileSubscriptionQueryKey('tel:43221060'), earlier, { updatedAt: 1 });
  app.show(CallCircleScreen, { msisdn: '43221060' });
  await screen.findByText('Add number');
  // In the place of the count, so that nothing moves when it comes.
  screen.getByText('Loading...');
  expect(screen.queryByText('0/3 numbers')).toBeNull();
  await act(async () => answer());
  screen.getByText('2/3 numbers');
});

test('adds the eight digits once, and keeps the number until it is in the circle', async () => {
  const { answers, writes, trackEvent } = show();
  await screen.findByText('2/3 numbers');
  await fill('Phone number', '432 21 075');
  await press('Add');
  await screen.findByText('Refused');
  expect(field()?.value).toBe('432 21 075');
  expect(writes).toHaveLength(2);

  answers[`POST ${path}/prepaid/callcircle/orders`] = {};
  answers[`GET ${path}`] = {
    roles: ['OWNER'],
    prepaidCallCircle: { ...circle, numbers: [circle.numbers[0], { msisdn: '43221075', locked: true }] },
  };
  await press('Add', 2);
  // As many numbers as before, but not the same.
  await screen.findByText('432 21 075');
  expect(field()?.value).toBe('');
  expect(screen.queryByText('432 21 072')).toBeNull();
  expect(writes.map(([request]) => request.split('/').at(-1))).toEqual([
    ...['validation', 'orders'],
    ...['validation', 'orders'],
  ]);
  expect(trackEvent.mock.calls.filter(([name]) => name === 'call_circle_changed')).toHaveLength(1);
});

test('a number is in the circle before the service tells it', async () => {
  const { answers, client } = show({ [`POST ${path}/prepaid/callcircle/orders`]: {} });
  await screen.findByText('2/3 numbers');
  await fill('Phone number', '43221075');
  await press('Add');
  await screen.findByText('3/3 numbers');
  await act(() => client.refetchQueries());
  screen.getByText('3/3 numbers');
  const numbers = [...circle.numbers, { msisdn: '4743221075', locked: true }];
  answers[`GET ${path}`] = { roles: ['OWNER'], prepaidCallCircle: { ...circle, numbers } };
  await act(() => client.refetchQueries());
  screen.getByText('3/3 numbers');
});

test.each([
  ['EXISTS_IN_CIRCLE', 'Number is already added'],
  ['NO_AVAILABLE_SLOT', 'Error'],
])('%s shows "%s" and orders nothing', async (error, text) => {
  const { writes } = show({ [`POST ${path}/prepaid/callcircle/validation`]: { errors: [{ error }] } });
  await screen.findByText('2/3 numbers');
  await fill('Phone number', '43221075');
  await press('Add');
  await screen.findByText(text);
  expect(writes).toHaveLength(1);
});

test('a circle without numbers has room for all', async () => {
  show({}, { prepaidCallCircle: { sizeOfCallCircle: 3 } });
  await screen.findByText('0/3 numbers');
  expect(field()).not.toBeNull();
});

test('only an owner removes numbers, and only those that aren’t locked', async () => {
  const { visits } = show();
  fireEvent.click(await screen.findByText('432 21 071'));
  expect(visits).toEqual([]);
  fireEvent.click(screen.getByText('432 21 072'));
  expect(visits).toEqual([
    ['RemoveFromCallCircleScreen', { msisdn: '43221060', numberToRemove: '43221072' }],
  ]);
});

test('a user who isn’t the owner only sees the numbers', async () => {
  const { visits } = show({}, { roles: ['USER'] });
  fireEvent.click(await screen.findByText('432 21 072'));
  expect(visits).toEqual([]);
  expect(screen.queryByText(/can be removed/)).toBeNull();
  expect(field()).toBeNull();
});

test('a notice shows until the contacts are allowed, and then the numbers have names', async () => {
  device.set({ permissionAnswer: 'denied', contacts: [contact('Ada', '+4743221071')] });
  const { locator } = show();
  await press('Show names from my contacts');
  await screen.findByText('Missing contacts permission');
  act(() => device.set({ permissions: { contacts: 'granted' } }));
  await act(() => locator.getPermissionsService().contactsPermissionStatus());
  await screen.findByText('Ada Li');
  screen.getByText(/432 21 071/);
  await waitFor(() => expect(screen.queryByText('Missing contacts permission')).toBeNull());
  expect(screen.queryByText('Show names from my contacts')).toBeNull();
});
