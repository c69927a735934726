import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import { sha256Hex } from '@/platform/hash';
import { recorder } from '@/platform/recorder';
import { AnalyticsServiceImpl } from './AnalyticsServiceImpl';

const login = (claims: object) =>
  ({ accessToken: `head.${btoa(JSON.stringify(claims))}.signature` }) as AuthRecord;
const nora = login({ belmoid: '70000001' });
const sent = () => recorder.get('analytics').map(({ operation, values }) => [operation, values[0]]);
const settle = () => new Promise((resolve) => setTimeout(resolve));

let preferences: PreferencesService;
beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  recorder.clear();
  preferences = new PreferencesService(new InMemoryPreferenceStore());
});

async function startedService() {
  preferences.set('auth', nora);
  const service = new AnalyticsServiceImpl(preferences);
  await settle();
  recorder.clear();
  return service;
}

test('tracking starts with the login, under a digest of the customer’s identity', async () => {
  const service = new AnalyticsServiceImpl(preferences);
  service.trackEvent('logged out');
  service.trackNavigation({ name: 'Intro' });
  preferences.set('auth', nora);
  service.trackEvent('still starting');
  service.trackNavigation({ name: 'PersonalOverview' });
  service.setUserProperties({ has_jorvo: 'yes' });
  await settle();
  service.trackEvent('started');
  expect(sent()).toEqual([
    ['set_user_id', { customer_id: sha256Hex('70000001') }],
    ['screen_view', expect.objectContaining({ page_name: 'personal_overview' })],
    ['set_user_property', expect.anything()],
    ['started', expect.anything()],
  ]);
});

test.each([
  ['is unreadable', { accessToken: 'opaque' } as AuthRecord],
  ['names no customer', login({ sub: 'nora' })],
  ['names an empty customer', login({ belmoid: '' })],
])('no tracking with a token that %s', async (_, auth) => {
  preferences.set('auth', auth);
  const service = new AnalyticsServiceImpl(preferences);
  await settle();
  service.trackEvent('anything');
  expect(sent()).toEqual([]);
});

test('events and screen views carry the common fields, which only an event’s own title may replace', async () => {
  preferences.set('_selectedBackend', 'atest');
  const service = await startedService();
  const common = { app_instance_id: 'local', selected_backend: 'atest' };
  const page = { page_name: 'unknown_screen', screen_name: 'unknown_screen', screen_class: 'unknown_screen' };
  service.trackEvent('sale', { page_name: 'shop', selected_backend: 'mine', left_out: undefined });
  service.trackEvent('sale', { event_title: 'Sale' });
  service.trackNavigation({ name: 'Nowhere', params: { productId: 12, productName: 'Fri' } });
  service.trackNavigation({ name: 'Nowhere', params: { productId: 0, productName: '' } });
  service.trackScreenVisitManual({ name: 'Nowhere' }, { page_name: 'mine', tab: 'usage' });
  expect(sent()).toEqual([
    ['sale', { ...common, page_name: 'shop', screen_name: 'shop', event_title: 'sale' }],
    ['sale', { ...common, screen_name: '', event_title: 'Sale' }],
    [
      'screen_view',
      { ...common, ...page, event_title: 'screen_view', product_id: '12', product_name: 'Fri' },
    ],
    ['screen_view', { ...common, ...page, event_title: 'screen_view' }],
    ['screen_view', { ...common, ...page, event_title: 'screen_view', tab: 'usage' }],
  ]);
});

test('user properties go one by one, without the correlation id', async () => {
  const service = await startedService();
  service.setUserProperties({ page_name: 'LAUNCH_SCREEN', qrd_correlation: 'secret', has_jorvo: 'yes' });
  expect(sent()).toEqual([['set_user_property', { customer_property: 'has_jorvo', customer_value: 'yes' }]]);
});

test('a stopped service forgets the customer and stays silent, also when it was about to start', async () => {
  const service = await startedService();
  await expect(service.deinit()).resolves.toBe(true);
  service.trackEvent('late');
  expect(sent()).toEqual([
    ['set_user_id', { customer_id: '' }],
    ['destroy', undefined],
  ]);

  const starting = new AnalyticsServiceImpl(preferences);
  expect(starting.deinit()).toBeUndefined();
  recorder.clear();
  await settle();
  preferences.set('auth', login({ belmoid: '70000002' }));
  starting.trackEvent('late');
  expect(sent()).toEqual([]);
});
