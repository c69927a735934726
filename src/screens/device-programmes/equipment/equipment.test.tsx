import { screen } from '@testing-library/react';
import { addDays, subYears } from 'date-fns';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { OstrikDetailScreen } from './OstrikDetailScreen';

const info = 'GET /ostrik-subscription/v1/info';

test('a failed read shows an error, not the invitation', async () => {
  const { answers, show, visits } = makeTestApp();
  show(OstrikDetailScreen, { msisdn: '4790000001' });
  await screen.findByText('Refused');
  expect(screen.queryByText(/^Company equipment from/)).toBeNull();
  answers[info] = {
    organizationName: 'Verftet',
    onboarding: { hasOnboarded: false, onboardingUrl: 'https://www.veltrum.example/start' },
  };
  await press('Try again');
  await screen.findByText('Company equipment from Verftet');
  await press('Get started');
  expect(visits).toHaveLength(1);
});

test('groups are sorted, and show what can be bought and the devices in use', async () => {
  const group = (deviceType: string, facts: object) => ({
    deviceType,
    actionUrl: 'https://a.example',
    ...facts,
  });
  const { show } = makeTestApp({
    [info]: {
      onboarding: { hasOnboarded: true },
      deviceGroups: [
        group('Screen', { groupId: 5, sorting: 2, hasQuarantine: true }),
        group('Phone', {
          groupId: 0,
          hasQuarantine: false,
          spendingLimit: 10000,
          remainingBalance: 2500,
          devices: [
            { imei: '1', name: 'In use', statusEnum: 'ACTIVE', deliveryDate: subYears(new Date(), 1) },
            { imei: '2', name: 'Sold', statusEnum: 'RETURNED' },
            { imei: '3', name: 'New', statusEnum: 'ACTIVE', deliveryDate: new Date() },
            { imei: '5', name: 'Old', statusEnum: 'ACTIVE', purchaseDate: new Date(1900, 0, 1) },
            { imei: '4', name: 'On its way', statusEnum: 'ACTIVE', deliveryDate: addDays(new Date(), 3) },
          ],
        }),
        group('Laptop', { groupId: 2, sorting: 1 }),
      ],
    },
  });
  show(OstrikDetailScreen, { msisdn: '4790000001' });
  const amounts = await screen.findByText('10 000,- kr covered (2 500,- kr remaining)');
  expect(amounts.textContent).toContain('(2\u00a0500,-\u00a0kr ');
  const types = screen.getAllByText(/^(Phone|Laptop|Screen)$/).map(({ textContent }) => textContent);
  expect(types).toEqual(['Phone', 'Laptop', 'Screen']);
  expect(screen.getAllByText(/^Buy (Phone|Laptop|Screen)/).map(({ textContent }) => textContent)).toEqual([
    'Buy Phone',
  ]);
  expect(screen.getAllByText(/^Active for/).map(({ textContent }) => textContent)).toEqual([
    'Active for 1 year 0 months',
    'Active for 0 months',
  ]);
  expect(screen.queryByText('Sold')).toBeNull();
});
