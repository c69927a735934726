import { act, renderHook, waitFor } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { useCustomerPreferences } from './useCustomerPreferences';

test('kept settings read plain texts; a change shows at once, by PUT for a kept key, else POST; a deletion too', async () => {
  const path = '/customer-settings/v1/customer';
  const settings = [
    { key: 'darkMode', value: 'on' },
    { key: 'language', value: 'nb' },
    { key: 'contactPhone', value: '4790000001' },
  ];
  const { answers, preferences, wrapper, writes } = makeTestApp({
    [`GET ${path}`]: settings,
    [`PUT ${path}/darkMode`]: {},
    [`POST ${path}/lastKnownSubscriptionCount`]: {},
    [`DELETE ${path}/darkMode`]: {},
  });
  preferences.set('auth', {} as never);
  const { result } = renderHook(useCustomerPreferences, { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.getAllCustomerPreferences()).toMatchObject({
    darkMode: 'on',
    language: 'nb',
    contactPhone: '4790000001',
    lastKnownSubscriptionCount: 1,
  });
  await act(async () => result.current.setCustomerPreference('darkMode')('off'));
  await act(async () => result.current.setCustomerPreference('lastKnownSubscriptionCount')(2));
  await waitFor(() =>
    expect(writes).toEqual([
      [`PUT ${path}/darkMode`, { value: 'off' }],
      [`POST ${path}/lastKnownSubscriptionCount`, { value: '2' }],
    ]),
  );

  answers[`GET ${path}`] = [];
  await act(async () => result.current.deleteCustomerPreference('darkMode'));
  await waitFor(() => expect(result.current.getCustomerPreference('darkMode')).toBe('system'));
});
