import { CommonActions } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { isChecked, isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { AddContactInfoScreen } from './AddContactInfoScreen';
import { ContactInfoSettingsScreen } from './ContactInfoSettingsScreen';
import { ValidateCustomerInfoScreen } from './ValidateCustomerInfoScreen';

const details = '/customers/v1/contactdetails';
const stored = {
  emailAddress: 'a@old.example',
  phoneNumber: '4742000001',
  subscribingToSmsNewsLetter: true,
  subscribingToEmailNewsLetter: false,
};
const type = (value: string) =>
  fireEvent.change(document.querySelector('input') ?? document.body, { target: { value } });

test.each([
  ['email', 'b@new.example', { emailAddress: 'b@new.example' }],
  ['email', 'b new@x', undefined],
  ['email', 'a@old.example', undefined],
  ['sms', '+4742000002', { phoneNumber: '4742000002' }],
  ['sms', '47200000', { phoneNumber: '4747200000' }],
  ['sms', '+47 420 00 002', { phoneNumber: '4742000002' }],
  ['sms', '420 00 00', undefined],
  ['sms', '420 00 001', undefined],
  ['sms', '4742000001'.slice(2), undefined],
] as const)('%s: "%s" is sent as %j', async (context, typed, sent) => {
  const request = `POST ${details}/verification/send/${context}` as const;
  const { client, preferences, show, visits, writes } = makeTestApp({
    [`GET ${details}`]: stored,
    [request]: {},
  });
  show(AddContactInfoScreen, { context });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  type(typed);
  expect(isDisabled('Save')).toBe(!sent);
  if (!sent) return;
  await press('Save', 2);
  await waitFor(() => expect(visits).toHaveLength(1));
  expect(writes).toEqual([[request, sent]]);
  const value = preferences.get('pendingContactInfo')?.value;
  expect(visits[0]).toEqual(['ValidateCustomerInfoScreen', { context, updatedItem: value }]);
});

test.each([
  ['with a text of the app', { errorCode: 400004 }, 'Invalid email address'],
  ['in the service’s words', { description: 'Closed tonight' }, 'Closed tonight'],
])('a refused address is explained %s and leaves what was pending', async (_, failure, explanation) => {
  const { client, preferences, show, visits } = makeTestApp({
    [`GET ${details}`]: stored,
    [`POST ${details}/verification/send/email`]: refuse(400, failure),
  });
  show(AddContactInfoScreen, { context: 'email' });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  type('b@new');
  await press('Save');
  await screen.findByText(explanation);
  expect(isDisabled('Save')).toBe(false);
  expect([visits, preferences.get('pendingContactInfo')]).toEqual([[], undefined]);
});

test('without a network no code is sent, neither now nor later', async () => {
  const { client, show, visits, writes } = makeTestApp({ [`GET ${details}`]: stored });
  show(AddContactInfoScreen, { context: 'email' });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  onlineManager.setOnline(false);
  type('b@new');
  await press('Save');
  const sent = [`POST ${details}/verification/send/email`, { emailAddress: 'b@new' }];
  await waitFor(() => expect(writes).toEqual([sent]));
  await waitFor(() => expect(isDisabled('Save')).toBe(false));
  await act(async () => onlineManager.setOnline(true));
  expect([writes.length, visits]).toEqual([1, []]);
});

test('a code can be submitted once it has six digits; a correct one removes the reminder', async () => {
  const { answers, preferences, show, visits, writes } = makeTestApp({ [`GET ${details}`]: stored });
  preferences.set('pendingContactInfo', { context: 'sms', value: '4742000002' });
  show(ValidateCustomerInfoScreen, { context: 'sms', updatedItem: '4742000002' });
  type('12 34-5');
  expect(isDisabled('Verify')).toBe(true);
  type('12 34-567');
  await press('Verify');
  await screen.findByText('Refused');
  expect(preferences.get('pendingContactInfo')).toBeDefined();

  const request = `PUT ${details}/verification/sms` as const;
  answers[request] = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
  await press('Verify');
  await screen.findByText('We got no answer');
  expect(screen.queryByText(/^Couldn.t validate/)).toBeNull();
  answers[request] = {};
  await press('Verify');
  await waitFor(() => expect(visits).toEqual([['ContactInfoSettingsScreen']]));
  expect(writes.at(-1)).toEqual([request, { phoneNumber: '4742000002', code: '123456' }]);
  expect(preferences.get('pendingContactInfo')).toBeUndefined();
});

test.each([
  [{ context: 'email', value: 'b@new.example' }, true],
  [{ context: 'email', value: 'a@old.example' }, false],
  [{ context: 'sms', value: '4742000001' }, false],
] as const)('%j is still to be verified: %s', async (pending, isReminded) => {
  // The service may leave out the country code.
  const { preferences, show } = makeTestApp({ [`GET ${details}`]: { ...stored, phoneNumber: '42000001' } });
  preferences.set('pendingContactInfo', pending);
  show(ContactInfoSettingsScreen);
  await screen.findByText('420 00 001');
  expect(screen.queryByText('Verify') !== null).toBe(isReminded);
});

test('who looks at another page meanwhile is led on when they come back', async () => {
  const { client, navigation, preferences, show, getStack } = makeTestApp({
    [`GET ${details}`]: stored,
    [`POST ${details}/verification/send/email`]: {},
    [`PUT ${details}/verification/email`]: {},
  });
  const pending = { context: 'email', value: 'b@new.example' } as const;
  const lookElsewhere = async (until: typeof pending | undefined) => {
    act(() => navigation.navigate('AboutSettingsScreen'));
    await waitFor(() => expect(preferences.get('pendingContactInfo')).toEqual(until));
    expect(getStack()?.at(-1)).toBe('AboutSettingsScreen');
    act(() => navigation.goBack());
  };
  const { unmount } = show(AddContactInfoScreen, { context: 'email' });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  type(pending.value);
  await press('Save');
  await lookElsewhere(pending);
  expect(getStack()?.at(-1)).toBe('ValidateCustomerInfoScreen');
  unmount();

  // Opened from a link, it takes the address from what is pending.
  show(ValidateCustomerInfoScreen, { prefilledCode: '123456' });
  await press('Verify');
  await lookElsewhere(undefined);
  expect(getStack()?.at(-1)).toBe('ContactInfoSettingsScreen');
});

test('a link fills in its code, also where the screen is already open', () => {
  const { navigation, show } = makeTestApp();
  show(ValidateCustomerInfoScreen, { context: 'email', updatedItem: 'b@new.example' });
  type('12');
  act(() => navigation.dispatch(CommonActions.setParams({ prefilledCode: '654321' })));
  expect(document.querySelector('input')?.value).toBe('654321');
  expect(isDisabled('Verify')).toBe(false);
  type('65432');
  expect(document.querySelector('input')?.value).toBe('65432');
});

test('sending a new code empties the field of the former one, not of one that has been typed since', async () => {
  let answer = () => {};
  const { show } = makeTestApp({
    [`POST ${details}/verification/send/email`]: () =>
      new Promise((resolve) => {
        answer = () => resolve({});
      }),
  });
  show(ValidateCustomerInfoScreen, { context: 'email', updatedItem: 'b@new.example' });
  type('123456');
  for (const [typed, left] of [
    ['123456', ''],
    ['654321', '654321'],
  ] as const) {
    await press('Send new code');
    type(typed);
    await act(async () => answer());
    expect(document.querySelector('input')?.value).toBe(left);
  }
});

test.each([
  {},
  { context: 'email', updatedItem: 'Your account is blocked, call 900 00 000@x' },
  { context: 'sms', updatedItem: 'Call+4790000000' },
])('a link that tells %j, with nothing pending, asks for no code', (params) => {
  makeTestApp().show(ValidateCustomerInfoScreen, params);
  screen.getByText('Unknown customer information.');
  expect(document.querySelector('input')).toBeNull();
});

test('a newsletter is switched without changing other details; details that can’t be read never look missing', async () => {
  const { answers, show, writes } = makeTestApp();
  show(ContactInfoSettingsScreen);
  await screen.findByText('Try again');
  expect(screen.queryByText('Missing information')).toBeNull();
  answers[`GET ${details}`] = stored;
  answers[`PUT ${details}`] = {};
  await press('Try again');
  await screen.findByText('420 00 001');
  await press('Email');
  await waitFor(() => expect(writes).toEqual([[`PUT ${details}`, { subscribingToEmailNewsLetter: 'true' }]]));
});

test('a newsletter that could not be switched never looks switched, nor is it switched later', async () => {
  const { answers, show, writes } = makeTestApp({ [`GET ${details}`]: stored });
  show(ContactInfoSettingsScreen);
  await screen.findByText('a@old.example');
  delete answers[`GET ${details}`];
  onlineManager.setOnline(false);
  await press('Email');
  expect(isChecked('Email')).toBe(true);
  await waitFor(() => expect(writes).toHaveLength(1));
  await waitFor(() => expect(isChecked('Email')).toBe(false));
  await act(async () => onlineManager.setOnline(true));
  expect(writes).toHaveLength(1);
});
