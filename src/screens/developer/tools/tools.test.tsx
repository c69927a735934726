import { screen, waitFor } from '@testing-library/react';
import type { AuthRecord } from '@/core/preferences/schema';
import { isChecked, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { ApiEndpointErrorDebuggingScreen } from './ApiEndpointErrorDebuggingScreen';
import { CustomerPreferencesDevScreen } from './CustomerPreferencesDevScreen';
import { MessagingSubscriptionsScreen } from './MessagingSubscriptionsScreen';

test('services fail one by one or all together', async () => {
  const { show, preferences } = makeTestApp();
  preferences.set('disabledApiEndpoints', ['formerly-known']);
  show(ApiEndpointErrorDebuggingScreen);
  await press('invoices');
  expect(preferences.get('disabledApiEndpoints')).toEqual(['formerly-known', 'invoices']);
  await press('All endpoints');
  expect(preferences.get('disabledApiEndpoints')).toHaveLength(20);
  expect(isChecked('customers')).toBe(true);
  await press('All endpoints');
  expect(preferences.get('disabledApiEndpoints')).toEqual([]);
});

test('a device is removed once; a failed removal can be tried again', async () => {
  const path = '/app-push-subscription/v1/';
  const remove = `DELETE ${path}token-1` as const;
  const { show, answers, writes } = makeTestApp({
    [`GET ${path}`]: [{ deviceToken: 'token-1', deviceDescription: 'Phone' }],
    [remove]: refuse(),
  });
  show(MessagingSubscriptionsScreen);
  await press('remove', 2);
  await screen.findByText('error');
  expect(writes).toHaveLength(1);
  answers[remove] = {};
  await press('remove');
  await waitFor(() => expect(screen.queryByText('Phone')).toBeNull());
});

test('a setting that the operator keeps shows until it is reset', async () => {
  const path = '/customer-settings/v1/customer';
  const { show, answers, preferences } = makeTestApp({
    [`GET ${path}`]: [{ key: 'contactEmail', value: 'nora@fjell.example' }],
  });
  answers[`DELETE ${path}/contactEmail`] = () => {
    answers[`GET ${path}`] = [];
    return {};
  };
  preferences.set('auth', {} as AuthRecord);
  show(CustomerPreferencesDevScreen);
  await screen.findByText('nora@fjell.example');
  await press('Reset');
  await waitFor(() => expect(screen.queryByText('Reset')).toBeNull());
  screen.getByText('contactEmail');
});

test.each([
  ['devices', MessagingSubscriptionsScreen],
  ['settings', CustomerPreferencesDevScreen],
])('%s that can’t be read don’t look like none', async (_, Screen) => {
  const { show, preferences } = makeTestApp();
  preferences.set('auth', {} as AuthRecord);
  show(Screen);
  await screen.findByText('Try again');
});
