import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { aal3 } from '@/access/acrValues';
import { getGetConsentQueryKey, getStatusQueryKey } from '@/api-client';
import type { AuthRecord } from '@/core/preferences/schema';
import { fill, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type ArrivingRequest, refuse } from '@/screens/shared/testing/serveAnswers';
import { getDossmarConsentIsAlmostExpired } from '../model/status/getStatusInfo';
import { DossmarConsentScreen } from './DossmarConsentScreen';
import { LukamoArchivedBreachesScreen } from './LukamoArchivedBreachesScreen';
import { LukamoEmailVerificationCodeEntryScreen } from './LukamoEmailVerificationCodeEntryScreen';
import { LukamoManageEmailAddressesScreen } from './LukamoManageEmailAddressesScreen';
import { LukamoNewBreachesOverviewScreen } from './LukamoNewBreachesOverviewScreen';
import { LukamoOverviewScreen } from './LukamoOverviewScreen';

// The service answers as before: it carries a change out some time after accepting it.
const service = '/ru-ruriv/v1/self-service';
const noLeaks = { assets: [], domains: [] };
const breached = {
  assets: [{ id: '1', type: 'Username', text: 'anna', matchIds: ['m1'] }],
  domains: [{ sourceId: 'shop', siteName: 'Shop', matchIds: ['m1'], assetIndexes: [0] }],
};

test('archived leaks aren’t new any more, but later ones are', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const app = makeTestApp({
    [`GET ${service}/leaks`]: breached,
    [`GET ${service}/leaks/domain`]: ({ query }: ArrivingRequest) => (query.read ? noLeaks : breached),
    [`GET ${service}/assets`]: [{ id: '1', type: 'Email', text: 'a@b.example', verified: true }],
    [`GET ${service}/status`]: { hasAssets: true, hasUnverifiedAssets: false, hasUnreadBreaches: true },
    [`PUT ${service}/leaks/acknowledge`]: {},
  });
  const overview = app.show(LukamoOverviewScreen);
  await waitFor(() => screen.getByText('Security breach'));
  overview.unmount();
  const { unmount } = app.show(LukamoNewBreachesOverviewScreen);
  await press('Move all to archive');
  fireEvent.click(screen.getByText('Archive'));
  await waitFor(() => expect(app.writes).toHaveLength(1));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  unmount();
  app.show(LukamoOverviewScreen);
  await screen.findByText('anna');
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(screen.queryByText('Security breach')).toBeNull();
  expect(app.client.getQueryData(getStatusQueryKey())).toMatchObject({ hasUnreadBreaches: false });
  app.show(LukamoArchivedBreachesScreen);
  await screen.findByText('Shop');
  await act(() => jest.advanceTimersByTimeAsync(millisecondsInMinute));
  await act(() => app.client.refetchQueries());
  expect(app.client.getQueryData(getStatusQueryKey())).toMatchObject({ hasUnreadBreaches: true });
});

test('a removed address isn’t listed, and a verified one isn’t to be verified again', async () => {
  const app = makeTestApp({
    [`GET ${service}/assets`]: [
      { id: '1', type: 'Email', text: 'a@b.example', verified: true },
      { id: '2', type: 'Email', text: 'anna@b.example', verified: false },
    ],
    [`GET ${service}/features`]: [{ name: 'ASSETS', items: ['EMAIL'], maxQuantity: 5 }],
    [`GET ${service}/status`]: { hasAssets: true, hasUnverifiedAssets: true, hasUnreadBreaches: false },
    [`DELETE ${service}/assets/1`]: {},
    [`PUT ${service}/assets`]: {},
  });
  const list = app.show(LukamoManageEmailAddressesScreen);
  await screen.findByText(/^2\/5/);
  fireEvent.click(screen.getByText('a@b.example'));
  fireEvent.click(screen.getByText('Remove email'));
  await screen.findByText(/^1\/5/);
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  screen.getByText(/^1\/5/);
  screen.getByText('Verify email');
  list.unmount();
  const { unmount } = app.show(LukamoEmailVerificationCodeEntryScreen, { emailAddress: 'Anna@b.example' });
  await fill('Verification code', '123 ');
  await press('Verify Email');
  await waitFor(() => expect(app.writes.at(-1)).toEqual([`PUT ${service}/assets`, { token: '123' }]));
  unmount();
  app.show(LukamoManageEmailAddressesScreen);
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  screen.getByText(/^1\/5/);
  expect(screen.queryByText('Verify email')).toBeNull();
});

const first = { id: '1', type: 'Email', text: 'a@b.example', verified: false };
test.each([
  ['it was the only one', [first], false],
  ['another one waits', [first, { ...first, id: '2', text: 'anna@b.example' }], true],
  ['the list can’t be read', refuse(), true],
])('what the status says once an address is verified: %s', async (_, addresses, isWaiting) => {
  const app = makeTestApp({ [`GET ${service}/assets`]: addresses, [`PUT ${service}/assets`]: {} });
  app.client.setQueryData(getStatusQueryKey(), { hasAssets: true, hasUnverifiedAssets: true });
  app.show(LukamoEmailVerificationCodeEntryScreen, { emailAddress: first.text });
  await fill('Verification code', '123');
  await press('Verify Email');
  await waitFor(() => expect(app.getStack()).toContain('FeedbackScreen'));
  expect(app.client.getQueryData(getStatusQueryKey())).toMatchObject({ hasUnverifiedAssets: isWaiting });
});

test('a renewed consent doesn’t end soon', async () => {
  const app = makeTestApp({
    'GET /debt-management/v1/consent': { active: true, expiresAt: new Date() },
    'POST /debt-management/v1/consent': {},
  });
  const accessToken = `.${btoa(JSON.stringify({ acr: aal3 }))}.`;
  app.preferences.set('auth', { accessToken } as AuthRecord);
  app.show(DossmarConsentScreen);
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  fireEvent.click(screen.getByRole('checkbox'));
  await press('Confirm');
  await waitFor(() => expect(app.visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(getDossmarConsentIsAlmostExpired(app.client.getQueryData(getGetConsentQueryKey()))).toBe(false);
});
