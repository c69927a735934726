import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { controlOf, makeNavigation, showScreen } from '@/screens/shared/testing/showScreen';
import { AddContactInfoScreen } from './AddContactInfoScreen';
import { ContactInfoSettingsScreen } from './ContactInfoSettingsScreen';
import { ValidateCustomerInfoScreen } from './ValidateCustomerInfoScreen';

afterEach(() => onlineManager.setOnline(true));

const details = '/customers/v1/contactdetails';
const stored = {
  emailAddress: 'a@old.example',
  phoneNumber: '4742000001',
  subscribingToSmsNewsLetter: true,
  subscribingToEmailNewsLetter: false,
};
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
const type = (value: string) =>
  fireEvent.change(document.querySelector('input') ?? document.body, { target: { value } });

test.each([
  ['email', 'b@new.example', 'emailAddress=b%40new.example'],
  ['email', 'b new@x', undefined],
  ['email', 'a@old.example', undefined],
  ['sms', '+4742000002', 'phoneNumber=4742000002'],
  ['sms', '47200000', 'phoneNumber=4747200000'],
  ['sms', '420 00 002', undefined],
  ['sms', '4742000001'.slice(2), undefined],
] as const)('%s: "%s" is sent as %s', async (context, typed, sent) => {
  const { navigation, visited } = makeNavigation();
  const path = `POST ${details}/verification/send/${context}`;
  const answers = { [`GET ${details}`]: stored, [path]: {} };
  const { client, preferences, writes } = showScreen(
    <AddContactInfoScreen params={{ context }} navigation={navigation} />,
    answers,
  );
  await waitFor(() => expect(client.isFetching()).toBe(0));
  type(typed);
  expect(isDisabled('Save')).toBe(!sent);
  if (!sent) return;
  fireEvent.click(controlOf('Save'));
  fireEvent.click(controlOf('Save'));
  await waitFor(() => expect(visited).toHaveLength(1));
  expect(writes).toEqual([`${path} ${sent}`]);
  const value = preferences.get('pendingContactInfo')?.value;
  expect(visited[0]).toEqual(['ValidateCustomerInfoScreen', { context, updatedItem: value }]);
});

test.each([
  ['with a text of the app', { errorCode: 400004 }, 'Invalid email address'],
  ['in the service’s words', { apiErrorInfo: { friendlyMessage: 'Closed tonight' } }, 'Closed tonight'],
])('a refused address is explained %s and leaves what was pending', async (_, failure, explanation) => {
  const { navigation, visited } = makeNavigation();
  const { client, preferences } = showScreen(
    <AddContactInfoScreen params={{ context: 'email' }} navigation={navigation} />,
    { [`GET ${details}`]: stored },
  );
  await waitFor(() => expect(client.isFetching()).toBe(0));
  jest.spyOn(axios, 'request').mockRejectedValueOnce(failure);
  type('b@new');
  fireEvent.click(controlOf('Save'));
  await screen.findByText(explanation);
  expect(isDisabled('Save')).toBe(false);
  expect([visited, preferences.get('pendingContactInfo')]).toEqual([[], undefined]);
});

test('without a network no code is sent, neither now nor later', async () => {
  const { navigation, visited } = makeNavigation();
  const path = `POST ${details}/verification/send/email`;
  const { client, writes } = showScreen(
    <AddContactInfoScreen params={{ context: 'email' }} navigation={navigation} />,
    { [`GET ${details}`]: stored },
  );
  await waitFor(() => expect(client.isFetching()).toBe(0));
  onlineManager.setOnline(false);
  type('b@new');
  fireEvent.click(controlOf('Save'));
  await waitFor(() => expect(writes).toEqual([`${path} emailAddress=b%40new`]));
  await waitFor(() => expect(isDisabled('Save')).toBe(false));
  await act(async () => onlineManager.setOnline(true));
  expect([writes.length, visited]).toEqual([1, []]);
});

test('a code is sent once it has six digits; then the reminder goes', async () => {
  const { navigation, visited } = makeNavigation();
  const answers: Record<string, unknown> = { [`GET ${details}`]: stored };
  const { preferences, writes } = showScreen(
    <ValidateCustomerInfoScreen
      params={{ context: 'sms', updatedItem: '4742000002' }}
      navigation={navigation}
    />,
    answers,
  );
  act(() => preferences.set('pendingContactInfo', { context: 'sms', value: '4742000002' }));
  type('12 34-5');
  expect(isDisabled('Verify')).toBe(true);
  type('12 34-567');
  fireEvent.click(controlOf('Verify'));
  await screen.findByText('Refused');
  expect(preferences.get('pendingContactInfo')).toBeDefined();

  const path = `PUT ${details}/verification/sms`;
  answers[path] = {};
  fireEvent.click(controlOf('Verify'));
  await waitFor(() => expect(visited).toEqual([['ContactInfoSettingsScreen']]));
  expect(writes.at(-1)).toBe(`${path} phoneNumber=4742000002&code=123456`);
  expect(preferences.get('pendingContactInfo')).toBeUndefined();
});

const linkedCode$ = valueHolder('');
function LinkedScreen() {
  const params = {
    context: 'email',
    updatedItem: 'b@new.example',
    prefilledCode: useObservable(linkedCode$),
  };
  return <ValidateCustomerInfoScreen params={params} navigation={makeNavigation().navigation} />;
}

test('a link fills in its code, also where the screen is already open', () => {
  showScreen(<LinkedScreen />);
  type('12');
  act(() => linkedCode$.set('654321'));
  expect(document.querySelector('input')?.value).toBe('654321');
  expect(isDisabled('Verify')).toBe(false);
  type('65432');
  expect(document.querySelector('input')?.value).toBe('65432');
});

test('a link that tells nothing, with nothing pending, asks for no code', () => {
  showScreen(<ValidateCustomerInfoScreen params={{}} navigation={makeNavigation().navigation} />);
  screen.getByText('Unknown customer information.');
  expect(document.querySelector('input')).toBeNull();
});

test('a newsletter is switched by itself; details that can’t be read never look missing', async () => {
  const answers: Record<string, unknown> = {};
  const { writes } = showScreen(
    <ContactInfoSettingsScreen navigation={makeNavigation().navigation} />,
    answers,
  );
  await screen.findByText('Try again');
  expect(screen.queryByText('Missing information')).toBeNull();
  answers[`GET ${details}`] = stored;
  answers[`PUT ${details}`] = {};
  fireEvent.click(controlOf('Try again'));
  await screen.findByText('420 00 001');
  fireEvent.click(controlOf('Email'));
  await waitFor(() => expect(writes).toEqual([`PUT ${details} subscribingToEmailNewsLetter=true`]));
});

test('a newsletter that could not be switched never looks switched', async () => {
  const answers: Record<string, unknown> = { [`GET ${details}`]: stored };
  const { writes } = showScreen(
    <ContactInfoSettingsScreen navigation={makeNavigation().navigation} />,
    answers,
  );
  await screen.findByText('a@old.example');
  const isOn = () => controlOf('Email').getAttribute('aria-checked') === 'true';
  delete answers[`GET ${details}`];
  fireEvent.click(controlOf('Email'));
  expect(isOn()).toBe(true);
  await waitFor(() => expect(writes).toHaveLength(1));
  await waitFor(() => expect(isOn()).toBe(false), { timeout: 4000 });
  expect(writes).toHaveLength(1);
});
