import { randomUUID } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import { browser, logInAsNora } from '@/platform/testing/browser';
import { receiveInBackground, tap, tray } from '@/platform/testing/notifications';
import { openLink } from '@/platform/testing/system';
import { operator } from '../../local/operator/server';

/** Screens take long to open on a busy machine. */
const longWait = { timeout: 60_000 };
const see = (text: string | RegExp) => screen.findAllByText(text, undefined, longWait);

const phone = `phone=${randomUUID()}`;
const server = createServer(async (request, response) => {
  request.headers.cookie = phone;
  if (!(await operator(request, response))) response.writeHead(404).end();
});
// A busy machine may pause for longer than idle connections are kept, and lose what is sent then.
server.keepAliveTimeout = 0;

beforeAll(async () => {
  await new Promise<void>((resolve) => void server.listen(0, 'localhost', resolve));
  process.env.EXPO_PUBLIC_ORIGIN = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.close();
  server.closeAllConnections();
});

test('a customer logs in, looks round, and comes back by links and messages', async () => {
  const { App } = await import('./App');
  const { startUp } = await import('./startUp');
  const { navigationRef } = await import('@/framework/navigation/navigationRef');
  const { queryClient } = await import('@/core/cache/queryClient');
  const navigate = navigationRef.navigate as (name: string, params?: object) => void;
  // Loads the screens' code first. Loading it later would block everything else, and requests would time out.
  await import('@/screens/login/screens');
  await import('@/screens/front-page/PersonalOverview');
  await import('@/screens/later');
  startUp();

  const { unmount } = await render(<App />);
  // The customer returns to the app to look up a code, and then finishes the login in the browser.
  let loginPage = '';
  browser.visitor = async (url) => {
    loginPage = url;
    return undefined;
  };
  await fireEvent.press(await screen.findByRole('button', { name: 'Logg inn' }, longWait));
  await waitFor(() => expect(loginPage).toBeTruthy(), longWait);
  await screen.findByRole('button', { name: 'Logg inn' }, longWait);
  const answer = await logInAsNora(loginPage);
  await act(() => openLink(answer));
  await see('Hesko Maks');
  for (const [tab, text] of [
    [/^Sikkerhet/, 'Tindvo'],
    [/^Faktura/, '399,00 kr'],
    [/^Butikk/, 'Mine tilbud'],
    [/^Hjem/, 'Hesko Maks'],
  ] as const) {
    await fireEvent.press(screen.getByRole('tab', { name: tab }));
    await see(text);
  }

  const msisdn = '42130755';
  for (const [name, text, params] of [
    ['SettingsScreen', 'Logg ut'],
    ['SubscriptionOverview', '421 30 755', { msisdn }],
    ['UsageScreen', 'Norge og EU', { msisdn }],
    ['AvailableSubscriptionsScreen', 'Hesko Basis'],
    ['FixedChannelsOverviewScreen', 'Ingenting her nå', { subscriptionId: '1' }],
    ['VpnDeviceManagementScreen', 'Noras PC'],
    ['VoiceMailSettingsScreen', 'nora@fjellvikaas.example', { msisdn }],
    ['InsuranceOverviewScreen', 'Mobilforsikring Pluss'],
    ['DevicesWithDuvoOverviewScreen', 'Tavle 11'],
    ['ServicesShowMoreScreen', 'Skjult nummer', { msisdn }],
    ['ErrorDetailsScreen', 'Platform: android', { errorInfo: { description: '' } }],
  ] as const) {
    await act(() => navigate(name, params));
    await see(text);
  }
  // Only the last page has no tab bar below it, so it alone must keep clear of the phone's own buttons.
  const [window] = screen.container.queryAll(({ props }) => props.onInsetsChange);
  const insets = { top: 0, left: 0, right: 0, bottom: 48 };
  const frame = { x: 0, y: 0, width: 750, height: 1334 };
  if (window) await fireEvent(window, 'insetsChange', { nativeEvent: { insets, frame } });
  const rooms = screen.container
    .queryAll(({ props }) => props.contentContainerStyle)
    .map(({ props }) => StyleSheet.flatten(props.contentContainerStyle).paddingBottom);
  expect(rooms.filter((room) => room === insets.bottom)).toHaveLength(1);
  await act(() => openLink('https://www.veltrum.example/a/faktura'));
  await see('399,00 kr');
  expect(navigationRef.getCurrentRoute()?.name).toBe('InvoiceOverviewScreen');

  // The message comes while the app is closed; the tap on it starts the app, and the login still holds.
  await unmount();
  const options = { title: 'Ny faktura', body: 'Den er klar' };
  receiveInBackground({
    messageId: '1',
    notification: null,
    data: { url: 'dozezizuvar://inbox', quite: 'false', notifee_options: JSON.stringify(options) },
    sentTime: Date.now(),
  });
  await waitFor(() =>
    expect(tray).toMatchObject([{ content: options, trigger: { channelId: 'remote_notifications' } }]),
  );
  tap({ ...tray[0], trigger: null });
  const restarted = await render(<App />);
  await see('Den er klar');
  const beneath = { includeHiddenElements: true };
  expect(screen.queryByText('Hesko Maks', beneath)).toBeNull();

  // A link starts the app, and the customer begins to swipe back.
  await restarted.unmount();
  jest.mocked(Linking.getInitialURL).mockResolvedValue('dozezizuvar://inbox');
  const startedByLink = await render(<App />);
  await see('Den er klar');
  expect(screen.queryByText('Hesko Maks', beneath)).toBeNull();
  await fireEvent(screen.getByLabelText('Innstillinger', beneath), 'willAppear');
  await screen.findByText('Hesko Maks', beneath, longWait);

  await startedByLink.unmount();
  queryClient.clear();
}, 600_000);
