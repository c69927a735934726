import { waitFor } from '@testing-library/react';
import { permissions } from '@/platform/permissions';
import { device } from '@/platform/simulated-phone/device';
import { isChecked, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { PermissionSettingsScreen } from './PermissionSettingsScreen';

test.each([
  ['Contacts', 'contacts', 'undetermined', 'is asked for'],
  ['Contacts', 'contacts', 'denied', 'opens the settings'],
  ['Contacts', 'contacts', 'granted', 'opens the settings'],
  ['Notifications', 'notifications', 'undetermined', 'is asked for'],
  ['Notifications', 'notifications', 'denied', 'stays'],
  ['Notifications', 'notifications', 'granted', 'opens the settings'],
  ['Precise location', 'location', 'undetermined', 'is asked for'],
  ['Precise location', 'location', 'denied', 'opens the settings'],
  ['Precise location', 'location', 'granted', 'opens the settings'],
] as const)('%s: %s, when %s, %s', async (text, kind, status, expected) => {
  device.set({ permissions: { [kind]: status }, permissionAnswer: 'granted' });
  const openSettings = jest.spyOn(permissions, 'openSettings').mockImplementation(() => {});
  makeTestApp().show(PermissionSettingsScreen);
  await waitFor(() => expect(isChecked(text)).toBe(status === 'granted'));

  await press(text);
  if (expected === 'is asked for') await waitFor(() => expect(isChecked(text)).toBe(true));
  expect(openSettings).toHaveBeenCalledTimes(expected === 'opens the settings' ? 1 : 0);
  expect(device.get().permissions[kind]).toBe(expected === 'is asked for' ? 'granted' : status);
});
