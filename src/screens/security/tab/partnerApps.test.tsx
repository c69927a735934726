import { renderHook, waitFor } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { useKaltorValues, useYsmerStatus } from './partnerApps';

const date = new Date(2026, 0, 2, 12);
const synced = /^Synced .*2026/;

test.each([
  [false, { userHealth: 'GOOD', lastConnectionTime: date }, 'success', 'attention', 'Not installed'],
  [true, { userHealth: 'GOOD', lastConnectionTime: date }, 'error', 'critical', 'Unable to fetch data'],
  [true, { userHealth: 'WARNING', userHealthText: 'Look', outOfQuota: true }, 'success', 'warning', 'Look'],
  [
    true,
    { userHealth: 'WARNING', outOfQuota: true, usedSpaceGb: 10.4837, quotaGb: 10 },
    'success',
    'warning',
    'You have consumed 10,48 of 10 GB storage',
  ],
  [true, { userHealth: 'GOOD', lastConnectionTime: date }, 'success', 'success', synced],
  [true, { userHealth: 'MISSING', userHasUnlimitedQuota: true }, 'success', 'success', 'Unlimited storage'],
  [true, { userHealth: 'GOOD' }, 'success', undefined, undefined],
  [true, undefined, 'pending', undefined, undefined],
] as const)('cloud storage, installed %s, %j, %s', (isInstalled, userInfo, status, state, details) => {
  const { wrapper } = makeTestApp();
  const { result } = renderHook(() => useYsmerStatus(isInstalled, userInfo, status), { wrapper });
  expect(result.current?.state).toBe(state);
  if (details) expect(result.current?.details).toMatch(details);
});

test('the app for unknown callers tells of its last synchronisation once it is installed', async () => {
  const { wrapper } = makeTestApp();
  device.set({ installedApps: ['veltrum-nebbra'] });
  const status = { lastSync: date, userHealth: 'ERROR' };
  const { result } = renderHook(() => useKaltorValues(status), { wrapper });
  expect(result.current.bottomDescription).toEqual({ state: 'attention', details: 'Not installed' });
  await waitFor(() => expect(result.current.active).toBe(true));
  expect(result.current.bottomDescription).toMatchObject({ state: 'critical' });
  expect(result.current.actionProps.label).toBe('Open app');
});
