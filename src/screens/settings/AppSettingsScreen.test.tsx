import { screen, waitFor } from '@testing-library/react';
import { isChecked, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { AppSettingsScreen } from './AppSettingsScreen';

const mobile = (msisdn: string, fields = {}) => ({
  msisdn,
  roles: ['USER'],
  subscriptionType: 'VOICE',
  ...fields,
});
const fixed = (addressId: number, subscriptionName: string, roles = ['USER']) => ({
  roles,
  subscriptionName,
  address: { addressId, addressLine1: `Bakken ${addressId}` },
});
const mobilePath = 'GET /mobile-subscription/v1/';
const fixedPath = 'GET /fixed-subscription/v2/subscriptions';

test('offers the mobile subscriptions that the customer uses', async () => {
  const { preferences, show } = makeTestApp({
    [mobilePath]: [
      mobile('4742000001', { name: 'Fri' }),
      mobile('4742000002'),
      mobile('4742000003', { roles: ['OWNER'] }),
      mobile('4742000004', { subscriptionFamily: 'PET_TRACKER' }),
    ],
  });
  show(AppSettingsScreen);
  await screen.findByText(/user of 2 subscriptions/);
  await press('420 00 002');
  expect(preferences.get('onboardingValues')?.primaryMobileSubscription).toBe('4742000002');
  expect([isChecked('Fri'), isChecked('420 00 002')]).toEqual([false, true]);
});

test('offers each address once, with all that is delivered there', async () => {
  const { preferences, show } = makeTestApp({
    [fixedPath]: {
      subscriptions: [
        fixed(1, 'TV'),
        fixed(2, 'Hytte'),
        fixed(1, 'Fiber'),
        fixed(0, 'None'),
        fixed(3, 'No', ['OWNER']),
      ],
    },
  });
  preferences.set('onboardingValues', { primaryMobileSubscription: '4742000002' });
  show(AppSettingsScreen);
  await screen.findByText(/2 addresses/);
  await press(/^Fiber\s+TV$/);
  expect(preferences.get('onboardingValues')).toEqual({
    primaryMobileSubscription: '4742000002',
    primaryFixedAddress: '1',
    lastChanged: expect.any(Date),
  });
  expect([isChecked('Bakken 1'), isChecked('Bakken 2')]).toEqual([true, false]);
});

test('leaves out settings with a single choice', async () => {
  const { client, preferences, show } = makeTestApp({
    [mobilePath]: [mobile('4742000001')],
    [fixedPath]: { subscriptions: [] },
  });
  show(AppSettingsScreen);
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(screen.queryByText('Primary subscription')).toBeNull();
  expect(screen.queryByText(/What address/)).toBeNull();
  await press('Dark');
  await press('Norsk');
  expect([preferences.get('darkMode'), preferences.get('language')]).toEqual(['on', 'nb']);
});

test('choices that can’t be read don’t look missing, and can be read again', async () => {
  const { answers, show } = makeTestApp({ [fixedPath]: { subscriptions: [] } });
  show(AppSettingsScreen);
  await screen.findByText('Primary subscription');
  answers[mobilePath] = [mobile('4742000001'), mobile('4742000002')];
  await press('Try again');
  await screen.findByText(/user of 2 subscriptions/);
});
