import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { networkState$ } from '@/core/networkState';
import { PermissionsServiceImpl } from '@/core/permissions/PermissionsServiceImpl';
import { device } from '@/platform/device';
import type { DeviceContact } from '@/platform/types';
import { controlOf, makeNavigation, showScreen } from '@/screens/shared/testing/showScreen';
import { getContactNameFromPhone } from '../model/getContactNameFromPhone';
import { readPhoneNumber } from '../model/readPhoneNumber';
import { CallCircleScreen } from './CallCircleScreen';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

const contact = (firstName: string, ...phoneNumbers: string[]): DeviceContact => ({
  ...{ id: firstName, name: firstName, firstName, lastName: 'Li', emails: [] },
  phoneNumbers,
});

beforeEach(() => device.reset());
beforeAll(() => networkState$.set({ isConnected: true, isNotOnWifi: false }));

test.each([
  ['432 21 071', '43221071'],
  ['+47 43221071', '43221071'],
  ['004743221071', '43221071'],
  ['4743221071', '43221071'],
  ['47221071', '47221071'],
  ['43221', ''],
  ['+4643221071', ''],
  ['4322+107', ''],
  ['4322 1071 Ada', '43221071'],
])('"%s" is the number "%s"', (text, number) => expect(readPhoneNumber(text)).toBe(number));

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

function show(answers: Record<string, unknown> = {}, subscription = {}) {
  const locator = new TestServiceLocator();
  const permissions = new PermissionsServiceImpl();
  locator.getPermissionsService = () => permissions;
  const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
  const given: Record<string, unknown> = {
    [`GET ${path}`]: { roles: ['OWNER'], prepaidCallCircle: circle, ...subscription },
    [`POST ${path}/prepaid/callcircle/validation`]: {},
    ...answers,
  };
  const { navigation, visited } = makeNavigation();
  const { writes } = showScreen(
    <CallCircleScreen params={{ msisdn: '43221060' }} navigation={navigation} />,
    given,
    locator,
  );
  return { given, writes, visited, trackEvent, permissions };
}
const field = () => document.querySelector('input');
const type = (value: string) => {
  const input = field();
  if (input) fireEvent.change(input, { target: { value } });
};

test('adds the eight digits once, and keeps the number until it is in the circle', async () => {
  const { given, writes, trackEvent } = show();
  await screen.findByText('2/3 numbers');
  type('432 21 075');
  fireEvent.click(controlOf('Add'));
  await screen.findByText('Oops, something went wrong!');
  expect(field()?.value).toBe('432 21 075');
  expect(writes).toHaveLength(2);

  given[`POST ${path}/prepaid/callcircle/orders`] = {};
  given[`GET ${path}`] = {
    roles: ['OWNER'],
    prepaidCallCircle: { ...circle, numbers: [circle.numbers[0], { msisdn: '43221075', locked: true }] },
  };
  const add = controlOf('Add');
  fireEvent.click(add);
  fireEvent.click(add);
  // As many numbers as before, but not the same.
  await screen.findByText('432 21 075');
  expect(field()?.value).toBe('');
  expect(screen.queryByText('432 21 072')).toBeNull();
  expect(writes.map((write) => write.split(' ')[1]?.split('/').at(-1))).toEqual([
    ...['validation', 'orders'],
    ...['validation', 'orders'],
  ]);
  expect(trackEvent.mock.calls.filter(([name]) => name === 'call_circle_changed')).toHaveLength(1);
});

test.each([
  ['EXISTS_IN_CIRCLE', 'Number is already added'],
  ['NO_AVAILABLE_SLOT', 'Error'],
])('%s is told as "%s" and not ordered', async (error, text) => {
  const { writes } = show({ [`POST ${path}/prepaid/callcircle/validation`]: { errors: [{ error }] } });
  await screen.findByText('2/3 numbers');
  type('43221075');
  fireEvent.click(controlOf('Add'));
  await screen.findByText(text);
  expect(writes).toHaveLength(1);
});

test('only an owner removes numbers, and only those that aren’t locked', async () => {
  const { visited } = show();
  fireEvent.click(await screen.findByText('432 21 071'));
  expect(visited).toEqual([]);
  fireEvent.click(screen.getByText('432 21 072'));
  expect(visited).toEqual([
    ['RemoveFromCallCircleScreen', { msisdn: '43221060', numberToRemove: '43221072' }],
  ]);
});

test('who isn’t the owner only sees the numbers', async () => {
  const { visited } = show({}, { roles: ['USER'] });
  fireEvent.click(await screen.findByText('432 21 072'));
  expect(visited).toEqual([]);
  expect(screen.queryByText(/can be removed/)).toBeNull();
  expect(field()).toBeNull();
});

test('a refusal of the contacts is told until they are allowed, and then they name the numbers', async () => {
  device.set({ permissionAnswer: 'denied', contacts: [contact('Ada', '+4743221071')] });
  // Without the form, since a test draws the first rows only.
  const { permissions } = show({}, { roles: ['USER'] });
  fireEvent.click(await screen.findByText('Show names from my contacts'));
  await screen.findByText('Missing contacts permission');
  act(() => device.set({ permissions: { contacts: 'granted' } }));
  await act(() => permissions.contactsPermissionStatus());
  await screen.findByText('Ada Li');
  expect(screen.getByText('432 21 071')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('Missing contacts permission')).toBeNull());
  expect(screen.queryByText('Show names from my contacts')).toBeNull();
});
