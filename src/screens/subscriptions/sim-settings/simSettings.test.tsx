import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { millisecondsInMinute } from 'date-fns/constants';
import {
  getGetAllMobileSubscriptionsForUserQueryOptions,
  getGetConfigForTwinNumberQueryKey,
  getGetHandsetsQueryKey,
  getGetMobileSubscriptionQueryOptions,
} from '@/api-client';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { fill, isDisabled, press } from '@/screens/shared/testing/controls';
import { comeBackAfter, makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { refuse } from '@/screens/shared/testing/serveAnswers';
import { BlockedSimCardOptionsScreen } from '../block/BlockedSimCardOptionsScreen';
import { BlockSimCardScreen } from '../block/BlockSimCardScreen';
import { UnblockSimCardScreen } from '../block/UnblockSimCardScreen';
import { ESimActivationScreen } from '../esim-activation/ESimActivationScreen';
import { ActivateSimCardScreen } from './ActivateSimCardScreen';
import { CancelSimScreen } from './CancelSimScreen';
import { ChangeSimNameScreen } from './ChangeSimNameScreen';
import { ChangeTwinSettingsScreen } from './ChangeTwinSettingsScreen';

const handsets = (simCard: object) => ({
  'GET /handsets/v1/': [{ simCard: { msisdn: '42000002', ...simCard } }],
});
const orders = { 'POST /mobile-subscription/v1/orders': {} };

test('the chosen card is cancelled, and only once, also where another has its number; its page closes', async () => {
  const makeCard = (inventoryProductId: number) => ({
    simCard: { msisdn: '42000002', type: 'TWIN', inventoryProductId },
  });
  const { getStack, show, visits, writes } = makeTestApp({
    'GET /handsets/v1/': [makeCard(6), makeCard(7)],
    ...orders,
  });
  const below = [{ name: 'AllSimsOverviewScreen' }, { name: 'SimCardOverviewScreen' }];
  show(CancelSimScreen, { msisdn: '4742000002', inventoryProductId: 7 }, { below });
  await press('Confirm', 2);
  await waitFor(() => expect(visits).toMatchObject([['FeedbackScreen', { status: 'success' }]]));
  expect(getStack()).toEqual(['AllSimsOverviewScreen', 'CancelSimScreen', 'FeedbackScreen']);
  expect(writes).toMatchObject([[expect.any(String), { productsToRemove: [{ inventoryProductId: 7 }] }]]);
});

test('a card without a product is not cancelled', async () => {
  makeTestApp(handsets({ type: 'TWIN' })).show(CancelSimScreen, { msisdn: '42000002' });
  await screen.findByText('Try again');
  expect(isDisabled('Confirm')).toBe(true);
});

test('a name can be sent once the present one is read, with at most 20 letters', async () => {
  const { show, writes } = makeTestApp({
    ...handsets({ personalName: 'Watch' }),
    ...orders,
  });
  show(ChangeSimNameScreen, { simMsisdn: '42000002' });
  expect(isDisabled('Change SIM name')).toBe(true);
  await screen.findByDisplayValue('Watch');
  await fill('SIM name', 'A watch for the top shelf');
  await screen.findByDisplayValue('A watch for the top');
  await press('Change SIM name', 2);
  await waitFor(() =>
    expect(writes).toMatchObject([[expect.any(String), { personalName: 'A watch for the top' }]]),
  );
});

test('a blocked and renamed card shows so before the service tells it, but not for long', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const barringStatus = { barred: false, status: 'OPEN' };
  const other = { simCard: { msisdn: '42000003', barringStatus, subscription: { msisdn: '42000003' } } };
  const watch = { msisdn: '42000002', personalName: 'Watch', barringStatus };
  const subscription = { roles: [], simcards: [other.simCard, watch] };
  const app = makeTestApp({
    'GET /handsets/v1/': [{ simCard: { ...watch, subscription: { msisdn: '42000001' } } }, other],
    'GET /mobile-subscription/v1/tel:42000001': subscription,
    'GET /mobile-subscription/v1/tel:42000003/all': [subscription],
    ...orders,
    'POST /mobile-subscription/v1/tel:42000002/barring': {},
  });
  const { unmount } = app.show(ChangeSimNameScreen, { simMsisdn: '42000002' });
  await screen.findByDisplayValue('Watch');
  await fill('SIM name', 'Boat');
  await press('Change SIM name');
  await waitFor(() => expect(app.visits).toHaveLength(1));
  unmount();
  app.show(BlockSimCardScreen, { simMsisdn: '42000002', codeInit: '1234' });
  await press('Block SIM card');
  await waitFor(() => expect(app.visits).toHaveLength(2));
  const readCard = async () => {
    await act(() => app.client.refetchQueries());
    return app.client.getQueryData(getGetHandsetsQueryKey())?.[0]?.simCard;
  };
  const changed = { personalName: 'Boat', barringStatus: { barred: true } };
  expect(await readCard()).toMatchObject(changed);
  const one = getGetMobileSubscriptionQueryOptions('tel:42000001');
  // Opened from another number of the same user.
  const all = getGetAllMobileSubscriptionsForUserQueryOptions('tel:42000003');
  await act(() => Promise.all([app.client.fetchQuery(one), app.client.fetchQuery(all)]));
  const simcards = [other.simCard, changed];
  expect(app.client.getQueryData(one.queryKey)).toMatchObject({ simcards });
  expect(app.client.getQueryData(all.queryKey)).toMatchObject([{ simcards }]);
  expect(app.client.getQueryData(getGetHandsetsQueryKey())?.[1]).toEqual(other);
  await act(() => jest.advanceTimersByTimeAsync(millisecondsInMinute));
  expect(await readCard()).toMatchObject({ barringStatus: { barred: false } });
});

test('a lost card can be blocked although the phone never answers while it installs its eSIM', async () => {
  jest.spyOn(nativeUtilModule, 'installEsim').mockReturnValue(new Promise(() => {}));
  const { show, writes } = makeTestApp({
    'GET /mobile-self-service/v1/ruza-veltrum/subscriptions/42000002/esim/89': { activationCode: 'LPA:1$' },
  });
  const { unmount } = show(ESimActivationScreen, { msisdn: '42000002', iccId: '89', type: 'download' });
  await press('Download');
  unmount();
  show(BlockSimCardScreen, { simMsisdn: '42000002', codeInit: '1234' });
  await press('Block SIM card');
  await waitFor(() => expect(writes).toEqual([['POST /mobile-subscription/v1/tel:42000002/barring']]));
});

test('a card is opened by its own number, not by that of its subscription', async () => {
  const { show, writes } = makeTestApp();
  show(UnblockSimCardScreen, { msisdn: '42000001', simMsisdn: '42000002' });
  await fill('Unblocking code', '12345');
  await screen.findByDisplayValue('1234');
  await press('Unblock');
  await waitFor(() => expect(writes).toEqual([['DELETE /mobile-subscription/v1/tel:42000002/barring']]));
});

test('a new card is activated for its own number, not for that of its subscription', async () => {
  const { show, writes } = makeTestApp();
  const iccId = '89479900000042000002';
  show(ActivateSimCardScreen, { msisdn: '42000001', simMsisdn: '42000002', codeInit: iccId });
  await press('Activate SIM card');
  const change = [
    'PUT /mobile-subscription/v1/tel:42000001/simcards',
    { iccId, msisdnForSimCard: '42000002' },
  ];
  await waitFor(() => expect(writes).toEqual([change]));
});

test('a blocked card can be opened as long as it is blocked, also while its replacement is open', async () => {
  const makeCards = (...states: string[]) =>
    states.map((status) => ({ simCard: { msisdn: '42000002', barringStatus: { status } } }));
  const { answers, client, show, visits } = makeTestApp({ 'GET /handsets/v1/': makeCards('OPEN', 'BARRED') });
  show(BlockedSimCardOptionsScreen, { msisdn: '42000001', simMsisdn: '4742000002' });
  await waitFor(() => expect(client.getQueryData(getGetHandsetsQueryKey())).toHaveLength(2));
  expect(visits).toEqual([]);
  answers['GET /handsets/v1/'] = makeCards('OPEN', 'REMOVING');
  await act(() => client.refetchQueries());
  await waitFor(() => expect(visits).toEqual([['back']]));
});

const twin = '/mobile-traffic-configuration/v1/tel:42000002/twin';
const subscription = 'GET /mobile-subscription/v1/tel:42000002';

test.each([
  ['that are chosen are saved', {}, ['false', 'false', 'false'], ['ON', 'UNSUBSCRIBED']],
  [
    'that can’t be chosen are saved as they were',
    {
      smsConfig: { copyStatus: 'DISABLED' },
      mmsConfig: { receiveCopy: false },
      voiceConfig: { incomingVoiceIsBlocked: 'REMOVING' },
    },
    ['false', 'false', 'true'],
    ['OFF', 'REMOVING'],
  ],
])('twin settings %s', async (_, config, checked, [copyStatus, incomingVoiceIsBlocked]) => {
  const { show, writes } = makeTestApp({
    [subscription]: { roles: [] },
    [`GET ${twin}`]: config,
    [`PUT ${twin}`]: {},
  });
  const { container } = show(ChangeTwinSettingsScreen, { simMsisdn: '42000002' });
  // Before the settings are read, a press anywhere chooses nothing.
  for (const element of container.querySelectorAll('[tabindex]')) fireEvent.click(element);
  const rows = await screen.findAllByRole('checkbox');
  expect(rows.map((row) => row.getAttribute('aria-checked'))).toEqual(checked);
  for (const row of rows) fireEvent.click(row);
  await waitFor(() => expect(rows[1]?.getAttribute('aria-checked')).toBe('true'));
  await press('Save');
  const sent = {
    smsConfig: { copyStatus },
    mmsConfig: { receiveCopy: true },
    voiceConfig: { incomingVoiceIsBlocked },
  };
  await waitFor(() => expect(writes).toEqual([[`PUT ${twin}`, sent]]));
});

test('calls can’t be chosen again while the service carries out the last choice', async () => {
  const makeConfig = (incomingVoiceIsBlocked: string) => ({ voiceConfig: { incomingVoiceIsBlocked } });
  const { answers, client, show, visits } = makeTestApp({
    [subscription]: { roles: [] },
    [`GET ${twin}`]: makeConfig('UNSUBSCRIBED'),
    [`PUT ${twin}`]: {},
  });
  show(ChangeTwinSettingsScreen, { simMsisdn: '42000002' });
  fireEvent.click(await screen.findByRole('checkbox', { name: /Calls/ }));
  answers[`GET ${twin}`] = makeConfig('ADDING');
  await press('Save');
  await waitFor(() => expect(visits).toHaveLength(1));
  await act(() => client.refetchQueries());
  const known = client.getQueryData(getGetConfigForTwinNumberQueryKey('tel:42000002'));
  expect(known).toEqual(makeConfig('ADDING'));
});

test('calls of a business agreement are set on a page of their own', async () => {
  const { answers, client, show, visits, writes } = makeTestApp({ [`GET ${twin}`]: {} });
  client.setQueryDefaults([], { staleTime: millisecondsInMinute, retry: 1, retryDelay: 0 });
  show(ChangeTwinSettingsScreen, { simMsisdn: '42000002' });
  // Nobody chooses before it is known which agreement it is.
  await screen.findByText('Try again');
  expect(screen.queryByText('Save')).toBeNull();
  answers[subscription] = { roles: [], isMemberOfBrevolaAgreement: true };
  await press('Try again');
  await screen.findByText('Edit settings');
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  // Back from that page, the customer saves something else, which waits until the service has told what was set there.
  const voiceConfig = { incomingVoiceIsBlocked: 'UNSUBSCRIBED' };
  let answer = (_answer: unknown) => {};
  Object.assign(answers, {
    [`GET ${twin}`]: () => new Promise((resolve) => (answer = resolve)),
    [`PUT ${twin}`]: {},
  });
  await comeBackAfter(0);
  expect(isDisabled('Save')).toBe(true);
  // Without a network, the next try waits for one.
  setDevice({ network: 'offline' });
  await act(async () => answer(refuse()));
  await screen.findByText('Try again');
  expect(isDisabled('Save')).toBe(true);
  await act(async () => setDevice({ network: 'wifi' }));
  await act(async () => answer({ voiceConfig }));
  await press('Save');
  await waitFor(() => expect(writes).toMatchObject([[`PUT ${twin}`, { voiceConfig }]]));
  // A later change on that page counts too.
  await waitFor(() => expect(visits).toHaveLength(1));
  const next = { voiceConfig: { incomingVoiceIsBlocked: 'SUBSCRIBED' } };
  await act(async () => answer(next));
  expect(client.getQueryData(getGetConfigForTwinNumberQueryKey('tel:42000002'))).toEqual(next);
});
