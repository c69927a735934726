import { fireEvent, waitFor } from '@testing-library/react';
import { TestServiceLocator } from '@/core/locator/TestServiceLocator';
import { PermissionsServiceImpl } from '@/core/permissions/PermissionsServiceImpl';
import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import { controlOf, showScreen } from '@/screens/shared/testing/showScreen';
import { PermissionSettingsScreen } from './PermissionSettingsScreen';

afterEach(() => jest.restoreAllMocks());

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
  device.reset();
  device.set({ permissions: { [kind]: status }, permissionAnswer: 'granted' });
  const service = new PermissionsServiceImpl();
  const locator = new TestServiceLocator();
  locator.getPermissionsService = () => service;
  const openSettings = jest.spyOn(permissions, 'openSettings').mockImplementation(() => {});
  showScreen(<PermissionSettingsScreen />, {}, locator);
  const isOn = () => controlOf(text).getAttribute('aria-checked') === 'true';
  await waitFor(() => expect(isOn()).toBe(status === 'granted'));

  fireEvent.click(controlOf(text));
  if (expected === 'is asked for') await waitFor(() => expect(isOn()).toBe(true));
  expect(openSettings).toHaveBeenCalledTimes(expected === 'opens the settings' ? 1 : 0);
  expect(device.get().permissions[kind]).toBe(expected === 'is asked for' ? 'granted' : status);
  service.deinit();
});
