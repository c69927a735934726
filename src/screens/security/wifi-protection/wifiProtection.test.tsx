import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { NuvelWifiPlusOverviewScreen } from './NuvelWifiPlusOverviewScreen';
import { NuvelWifiPlusSetupScreen } from './NuvelWifiPlusSetupScreen';
import { VpnDeviceManagementScreen } from './VpnDeviceManagementScreen';

const devices = 'GET /vpn/v1/devices';
const list = (...ids: string[]) => ({
  devices: ids.map((deviceId) => ({ deviceId, name: `Device ${deviceId}`, type: 'Phone' })),
  maximumDevices: 2,
});
const thisPhone = 'simulated-phone';
const token = { 'POST /vpn/v1/tokens': { tokenId: 't' } } as const;

test.each([
  ['with room left', list('a'), {}, token, ['NuvelWifiPlusSetupSuccessScreen']],
  ['without a list', refuse(400), {}, token, ['NuvelWifiPlusSetupSuccessScreen']],
  ['with all places taken', list('a', 'b'), {}, token, ['VpnDeviceManagementScreen']],
  ['with more devices than places', list('a', 'b', 'c'), {}, token, ['VpnDeviceManagementScreen']],
  ['on one of the devices', list('a', thisPhone), {}, token, ['NuvelWifiPlusSetupSuccessScreen']],
  [
    'when the profile is refused',
    list(),
    { vpn: { failing: ['installProfile' as const] } },
    token,
    ['FeedbackScreen', { nextScreen: 'pop' }],
  ],
  [
    'when the login fails',
    list(),
    {},
    {},
    [
      'FeedbackScreen',
      {
        disclaimer: 'Refused',
        nextScreen: 'NuvelWifiPlusOverviewScreen',
        tertiaryButtonOnPress: 'VpnDeviceManagementScreen',
      },
    ],
  ],
])('set up %s', async (_, answer, phone, tokens, visit) => {
  const app = makeTestApp({ [devices]: answer, ...tokens });
  device.set({ permissions: { location: 'granted' }, ...phone });
  await act(() => app.locator.getPermissionsService().locationPermissionStatus());
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(NuvelWifiPlusSetupScreen);
  await press('Get started', 2);
  await waitFor(() => expect(app.visits).toHaveLength(1));
  expect(app.visits).toMatchObject([visit]);
  expect(device.get().vpn.installed).toBe(
    !['VpnDeviceManagementScreen'].includes(String(visit[0])) && !('vpn' in phone),
  );
});

test('a setup goes on when its page is left and opened again', async () => {
  let answer = (_: unknown) => {};
  const app = makeTestApp({
    [devices]: list(),
    'POST /vpn/v1/tokens': () => new Promise((resolve) => (answer = resolve)),
  });
  setDevice({ permissions: { location: 'granted' } });
  await act(() => app.locator.getPermissionsService().locationPermissionStatus());
  app.preferences.set('nuvelWiFi', 'nuvel');
  const { unmount } = app.show(NuvelWifiPlusSetupScreen);
  await press('Get started');
  await waitFor(() => expect(app.writes).toHaveLength(1));
  unmount();
  app.show(NuvelWifiPlusSetupScreen);
  await screen.findByText('About VPN');
  expect(screen.queryByText('Get started')).toBeNull();
  await act(async () => answer({ tokenId: 't' }));
  await waitFor(() => expect(app.visits).toEqual([['NuvelWifiPlusSetupSuccessScreen']]));
});

test('a phone that is one device too many leads to the devices', async () => {
  const app = makeTestApp({ 'POST /vpn/v1/tokens': refuse(409, { description: 'Remove a device first' }) });
  setDevice({ vpn: { installed: true }, permissions: { location: 'granted' } });
  await act(() => app.locator.getPermissionsService().locationPermissionStatus());
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(NuvelWifiPlusOverviewScreen);
  fireEvent.click(await screen.findByRole('switch'));
  await screen.findByText('Remove a device first');
  await press('NUVEL WiFi devices');
  expect(app.visits).toEqual([['VpnDeviceManagementScreen']]);
  expect(screen.queryByText('Remove a device first')).toBeNull();
});

test('without Wi-Fi the VPN can be switched off, but not on', async () => {
  const app = makeTestApp({ 'GET /mobile-subscription/v1/': [] });
  setDevice({ network: 'cellular', vpn: { installed: true, loggedIn: true, startedAt: Date.now() } });
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(NuvelWifiPlusOverviewScreen);
  await screen.findByText(/^Active session/);
  fireEvent.click(screen.getByRole('switch'));
  await screen.findByText('No active session');
  await waitFor(() => expect(screen.getByRole('switch').getAttribute('aria-disabled')).toBe('true'));
});

test('without access to the location the VPN page asks for it', async () => {
  const app = makeTestApp({ 'GET /mobile-subscription/v1/': [] });
  setDevice({ vpn: { installed: true }, permissionAnswer: 'granted' });
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(NuvelWifiPlusOverviewScreen);
  await press('Allow location permission');
  await waitFor(() => expect(screen.getByRole('switch').getAttribute('aria-disabled')).not.toBe('true'));
  expect(screen.queryByText('Allow location permission')).toBeNull();
});

const products = 'GET /security-subscriptions/v1/products';
const vpn = { subscriptionProduct: { pendingOrder: false }, subscribedOffers: [{ productOfferId: 78580 }] };

test('the devices wait until it is known which VPN the customer has', async () => {
  const app = makeTestApp({ 'GET /mobile-subscription/v1/': [], [devices]: list() });
  app.show(VpnDeviceManagementScreen);
  await screen.findByText('Refused');
  expect(screen.queryByText(/on 0 of/)).toBeNull();
  app.answers[products] = [vpn];
  await press('Try again');
  await screen.findByText(/on 0 of 2 devices/);
});

test('customers without the VPN are led to the offers, unless they got it after an earlier visit', async () => {
  const app = makeTestApp({ 'GET /mobile-subscription/v1/': [], [products]: refuse(400) });
  const { unmount } = app.show(NuvelWifiPlusOverviewScreen);
  await screen.findByText('Refused');
  expect(screen.queryByText("You don't have VPN")).toBeNull();
  app.answers[products] = [];
  await press('Try again');
  await press('See selection');
  expect(app.visits).toEqual([['SecurityServicesScreen']]);
  app.answers[products] = refuse(400);
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('Refused');
  app.answers[products] = neverAnswer;
  await press('Try again');
  expect(screen.queryByText('Refused')).toBeNull();
  unmount();
  await comeBackAfter(90);
  app.answers[products] = [vpn];
  app.show(NuvelWifiPlusOverviewScreen);
  expect(screen.queryByText("You don't have VPN")).toBeNull();
  await screen.findByText('VPN needs setup');
});

const confirmRemoval = async () => {
  const confirm = () =>
    [...document.querySelectorAll<HTMLElement>('dialog button')].find(
      (button) => button.textContent === 'Remove',
    );
  await waitFor(() => expect(confirm()).toBeDefined());
  act(() => confirm()?.click());
};

test('a page that is opened again still shows which device is being removed', async () => {
  const app = makeTestApp({
    [devices]: list('a', 'b'),
    'DELETE /vpn/v1/devices/a': () => new Promise(() => {}),
  });
  app.preferences.set('nuvelWiFi', 'nuvel');
  const { unmount } = app.show(VpnDeviceManagementScreen);
  await press('Remove, Device a');
  await confirmRemoval();
  await waitFor(() => expect(app.writes).toHaveLength(1));
  unmount();
  app.show(VpnDeviceManagementScreen);
  await screen.findByText('Device a');
  expect(screen.queryByLabelText('Remove, Device a')).toBeNull();
  expect(isDisabled('Remove, Device b')).toBe(true);
});

test.each([
  ['another one', 'a', true],
  ['this phone, whose VPN ends', thisPhone, false],
])('a removed device stays away while the service still lists it: %s', async (_, removed, isLoggedIn) => {
  const app = makeTestApp({ [devices]: list(removed, 'b'), [`DELETE /vpn/v1/devices/${removed}`]: {} });
  setDevice({ vpn: { installed: true, loggedIn: true, startedAt: Date.now() } });
  app.preferences.set('nuvelWiFi', 'nuvel');
  app.show(VpnDeviceManagementScreen);
  await press(`Remove, Device ${removed}`);
  await confirmRemoval();
  await screen.findByText(/on 1 of 2 devices/);
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(screen.queryByText(`Device ${removed}`)).toBeNull();
  await waitFor(() => expect(isDisabled('Remove')).toBe(false));
  expect(device.get().vpn.loggedIn).toBe(isLoggedIn);
});

test('a failed read is not shown as "no devices", and a device that can’t be removed stays', async () => {
  const app = makeTestApp({ [devices]: refuse(400) });
  app.preferences.set('nuvelWiFi', 'nuvel');
  const showSnack = jest.spyOn(app.locator.getSnackService(), 'showSnack');
  app.show(VpnDeviceManagementScreen);
  await screen.findByText('Refused');
  expect(screen.queryByText(/on 0 of/)).toBeNull();
  app.answers[devices] = list();
  await press('Try again');
  await screen.findByText(/on 0 of/);
  app.answers[devices] = refuse(400);
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('Refused');
  expect(screen.queryByText(/on 0 of/)).toBeNull();
  app.answers[devices] = list('a');
  await press('Try again');
  await screen.findByText(/on 1 of 2 devices/);
  await press('Remove');
  await confirmRemoval();
  await waitFor(() => expect(showSnack).toHaveBeenCalledWith(['Error', 'Refused']));
  expect(app.writes).toEqual([['DELETE /vpn/v1/devices/a']]);
  await screen.findByText('Device a');
});
