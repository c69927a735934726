import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { controlOf, showScreen } from '@/screens/shared/testing/showScreen';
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
const isChosen = (text: string) => controlOf(text).getAttribute('aria-checked') === 'true';

test('offers the mobile subscriptions that the customer uses', async () => {
  const { preferences } = showScreen(<AppSettingsScreen />, {
    [mobilePath]: [
      mobile('4742000001', { name: 'Fri' }),
      mobile('4742000002'),
      mobile('4742000003', { roles: ['OWNER'] }),
      mobile('4742000004', { subscriptionFamily: 'PET_TRACKER' }),
    ],
  });
  await screen.findByText(/user of 2 subscriptions/);
  fireEvent.click(controlOf('420 00 002'));
  expect(preferences.get('onboardingValues')?.primaryMobileSubscription).toBe('4742000002');
  expect([isChosen('Fri'), isChosen('420 00 002')]).toEqual([false, true]);
});

test('offers each address once, with all that is delivered there', async () => {
  const { preferences } = showScreen(<AppSettingsScreen />, {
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
  act(() => preferences.set('onboardingValues', { primaryMobileSubscription: '4742000002' }));
  await screen.findByText(/2 addresses/);
  fireEvent.click(controlOf(/^Fiber\s+TV$/));
  expect(preferences.get('onboardingValues')).toEqual({
    primaryMobileSubscription: '4742000002',
    primaryFixedAddress: '1',
    lastChanged: expect.any(Date),
  });
  expect([isChosen('Bakken 1'), isChosen('Bakken 2')]).toEqual([true, false]);
});

test('has no question with one answer, and works without the subscriptions', async () => {
  const { client, preferences } = showScreen(<AppSettingsScreen />, { [mobilePath]: [mobile('4742000001')] });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect(screen.queryByText('Primary subscription')).toBeNull();
  expect(screen.queryByText(/What address/)).toBeNull();
  fireEvent.click(controlOf('Dark'));
  fireEvent.click(controlOf('Norsk'));
  expect([preferences.get('darkMode'), preferences.get('language')]).toEqual(['on', 'nb']);
});
