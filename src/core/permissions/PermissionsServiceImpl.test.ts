import { waitFor } from '@testing-library/react';
import { permissions } from '@/platform/permissions';
import { device } from '@/platform/simulated-phone/device';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { PermissionsServiceImpl } from './PermissionsServiceImpl';

const comeBack = () => {
  simulatedAppState.setInBackground(true);
  simulatedAppState.setInBackground(false);
};
let service: PermissionsServiceImpl;
beforeEach(() => {
  device.reset();
  service = new PermissionsServiceImpl();
});
afterEach(() => {
  service.deinit();
  jest.restoreAllMocks();
});

test('sees what was changed in the system settings, until it is shut down', async () => {
  device.set({ permissions: { location: 'granted' } });
  comeBack();
  await waitFor(() => expect(service.locationPermissionStatus$.get()).toBe('granted'));
  service.deinit();
  device.set({ permissions: { location: 'denied' } });
  comeBack();
  await Promise.resolve();
  expect(service.locationPermissionStatus$.get()).toBe('granted');
});

test('a refused location is changed in the settings, refused contacts are asked for again', async () => {
  device.set({ permissions: { location: 'denied', contacts: 'denied' } });
  await service.locationPermissionStatus();
  const openSettings = jest.spyOn(permissions, 'openSettings').mockImplementation(() => {});
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  expect(await service.requestLocationPermission()).toBe('denied');
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(await service.requestContactsPermission()).toBe('granted');
  expect(request.mock.calls).toEqual([['contacts']]);
});

test('a failed question leaves the status, a failed reading makes it undetermined', async () => {
  device.set({ permissions: { contacts: 'granted' } });
  await service.contactsPermissionStatus();
  jest.spyOn(permissions, 'request').mockRejectedValue(new Error('no'));
  expect(await service.requestContactsPermission()).toBe('granted');
  jest.spyOn(permissions, 'get').mockRejectedValue(new Error('no'));
  expect(await service.contactsPermissionStatus()).toBe('undetermined');
});
