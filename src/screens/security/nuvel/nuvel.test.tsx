import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import { device } from '@/platform/simulated-phone/device';
import { press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { makePackageAlerts } from './makePackageAlerts';
import { SecuritySubscriptionOverviewScreen } from './SecuritySubscriptionOverviewScreen';

const nuvel = 78570;
const child = (productOfferId: number) => ({ productOfferId, publicName: `Part ${productOfferId}` });
const [lukamo, dossmar, vpn] = [child(78581), child(78585), child(78580)];
const packageOf = (pendingOrder: boolean) => [
  {
    subscriptionId: 'S1',
    productOfferId: nuvel,
    subscriptionProduct: { publicName: 'Safety', pendingOrder },
    subscribedOffers: [lukamo, dossmar, vpn],
  },
];
const products = 'GET /security-subscriptions/v1/products';
const consent = 'GET /debt-management/v1/consent';
const creditAlerts = 'GET /debt-management/v1/debt/alerts';
const answers = {
  [products]: packageOf(false),
  'GET /ru-ruriv/v1/self-service/status': {
    hasAssets: true,
    hasUnverifiedAssets: false,
    hasUnreadBreaches: false,
  },
  'GET /ru-ruriv/v1/self-service/assets': [],
  [consent]: { active: true, expiresAt: new Date('2999-01-01') },
  [creditAlerts]: { hasAlerts: false },
} as const;

test.each([products, consent, creditAlerts, 'GET /ru-ruriv/v1/self-service/assets'] as const)(
  '"No new alerts" is not shown after a failure of %s',
  async (failing) => {
    const app = makeTestApp({ ...answers, [failing]: refuse(400, { description: 'Not read' }) });
    device.set({ vpn: { installed: true } });
    app.show(SecuritySubscriptionOverviewScreen);
    await screen.findByText('Not read');
    await waitFor(() => expect(app.client.isFetching()).toBe(0));
    const all = 'We have not detected any new security breaches.';
    expect(screen.queryByText(all)).toBeNull();
    Object.assign(app.answers, answers);
    act(() => screen.getByText('Refresh the content').click());
    await screen.findByText(all);
  },
);

test('after a failed refresh good states disappear and warnings stay', async () => {
  const app = makeTestApp({ ...answers });
  device.set({ vpn: { installed: true } });
  app.show(SecuritySubscriptionOverviewScreen);
  await waitFor(() => expect(screen.getAllByText('No new alerts')).toHaveLength(2));
  screen.getByText('Active');

  const breached = { ...answers['GET /ru-ruriv/v1/self-service/status'], hasUnreadBreaches: true };
  Object.assign(app.answers, { 'GET /ru-ruriv/v1/self-service/status': breached, [consent]: refuse() });
  fireEvent.click(screen.getByText('Refresh the content'));
  await screen.findByText('Could not load Dossmar');
  expect(screen.queryByText('Active')).toBeNull();
  expect(screen.queryByText('No new alerts')).toBeNull();
  expect(screen.getAllByText('Security breach')).toHaveLength(2);

  app.answers['GET /ru-ruriv/v1/self-service/status'] = refuse();
  await act(async () => fireEvent.click(screen.getByText('Refresh the content')));
  await waitFor(() => expect(app.client.isFetching()).toBe(0));
  expect(screen.getAllByText('Security breach')).toHaveLength(2);
});

test('who comes back after a while sees "No new alerts" again', async () => {
  jest.useFakeTimers();
  const app = makeTestApp({ ...answers });
  device.set({ vpn: { installed: true } });
  app.show(SecuritySubscriptionOverviewScreen);
  const all = 'We have not detected any new security breaches.';
  await screen.findByText(all);
  act(() => app.navigation.navigate('Inbox'));
  await act(() => jest.advanceTimersByTimeAsync(20 * millisecondsInMinute));
  act(() => app.navigation.goBack());
  await screen.findByText(all);
});

test.each<[string, (app: ReturnType<typeof makeTestApp>) => unknown]>([
  ['their mail app', () => comeBackAfter(0)],
  ['the page of their addresses', ({ navigation }) => act(async () => navigation.goBack())],
])('who comes back at once from %s isn’t asked to verify what they have verified', async (_, comeBack) => {
  const app = makeTestApp({
    ...answers,
    'GET /ru-ruriv/v1/self-service/status': { hasAssets: true, hasUnverifiedAssets: true },
    'GET /ru-ruriv/v1/self-service/assets': [{ text: 'a@b' }],
  });
  app.client.setQueryDefaults([], { staleTime: millisecondsInMinute });
  app.show(SecuritySubscriptionOverviewScreen);
  await waitFor(() => expect(screen.getAllByText(/^Verify/)).toHaveLength(2));
  act(() => app.navigation.navigate('LukamoManageEmailAddressesScreen'));
  Object.assign(app.answers, answers);
  await comeBack(app);
  await waitFor(() => expect(screen.queryByText(/^Verify/)).toBeNull());
});

test('new credit takes the place of good news, and leads to the credit', async () => {
  const app = makeTestApp({ ...answers, [creditAlerts]: { hasAlerts: true } });
  device.set({ vpn: { installed: true } });
  app.show(SecuritySubscriptionOverviewScreen);
  await screen.findByText('New event');
  expect(screen.queryByText('Active')).toBeNull();
  expect(screen.queryByText('We have not detected any new security breaches.')).toBeNull();
  fireEvent.click(screen.getByText('Credit change detected'));
  expect(app.visits).toEqual([['DossmarOverviewScreen']]);
});

test('a package that is not delivered yet does not show "No new alerts", but can be cancelled', async () => {
  const app = makeTestApp({ ...answers, [products]: packageOf(true) });
  app.show(SecuritySubscriptionOverviewScreen);
  await screen.findByText('Ordering...');
  expect(screen.queryByText('No new alerts')).toBeNull();
  await press('Cancel Safety');
  expect(app.visits).toEqual([['CancelSecuritySubscriptionScreen', { subscriptionId: 'S1' }]]);
});

const safe = { hasAssets: true, hasUnverifiedAssets: false, hasUnreadBreaches: false };
const withoutAlerts = {
  packageOfferId: nuvel,
  children: { lukamo, dossmar, vpn, zorurir: undefined },
  isNew: false,
  monitoring: safe,
  emails: [],
  consent: { active: true },
  credit: { hasAlerts: false },
  isVpnInstalled: true,
  isVpnNewlyOn: false,
  isAbroad: false,
  actions: {} as never,
  onWelcomed: () => {},
  onVpnNoticed: () => {},
};
const email = (id: string, verified: boolean) => ({ id, type: 'Email' as const, text: id, verified });

test.each([
  ['nothing', {}, []],
  ['unknown data', { monitoring: undefined, emails: undefined, consent: undefined, credit: undefined }, []],
  [
    'a new package that isn’t set up',
    {
      isNew: true,
      monitoring: { ...safe, hasAssets: false },
      consent: { active: false },
      isVpnInstalled: false,
    },
    ['nuvel_intro_info', 'id_guard_get_started', 'nuvel_plus_get_started', 'dossmar_get_started'],
  ],
  [
    'answers that leave out what is false',
    { monitoring: {}, consent: {}, emails: [{ ...email('a', false), verified: undefined }] },
    ['id_guard_get_started', 'lukamo_verify_email_a', 'dossmar_get_started'],
  ],
  [
    'breaches, new credit and unverified addresses',
    {
      monitoring: { ...safe, hasUnreadBreaches: true },
      credit: { hasAlerts: true },
      emails: [email('a', false), email('b', true), email('c', false)],
    },
    ['lukamo_new_security_breach', 'dossmar_new_credit', 'lukamo_verify_email_a', 'lukamo_verify_email_c'],
  ],
  [
    'a VPN that runs and a consent that ends',
    {
      isVpnNewlyOn: true,
      consent: { active: true, expiresAt: new Date() },
    },
    ['vpn_on_notification_card', 'dossmar_renew_consent'],
  ],
  [
    'parts that the customer doesn’t have',
    {
      children: { lukamo: undefined, dossmar: undefined, vpn: undefined, zorurir: undefined },
      monitoring: { ...safe, hasUnreadBreaches: true },
      consent: { active: false },
      credit: { hasAlerts: true },
      isVpnInstalled: false,
      emails: [email('a', false)],
    },
    [],
  ],
])('alerts for %s', (_, changes, keys) => {
  expect(makePackageAlerts({ ...withoutAlerts, ...changes }).map(({ key }) => key)).toEqual(keys);
});
