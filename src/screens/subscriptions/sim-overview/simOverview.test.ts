import { act, screen } from '@testing-library/react';
import { getGetHandsetsQueryKey } from '@/api-client';
import { currentLanguage$ } from '@/core/texts/getString';
import { toContentItems } from '@/framework/content/toContentItems';
import type { ContentItem } from '@/framework/content/types';
import { press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { neverAnswer, refuse } from '@/screens/shared/testing/serveAnswers';
import { getSimActions } from '../model/sim-cards/getSimActions';
import { makeSimDetails } from '../model/sim-cards/makeSimDetails';
import type { DeviceSimCard } from '../model/sim-cards/types';
import { SimCardOverviewScreen } from './SimCardOverviewScreen';

beforeAll(() => currentLanguage$.set('en'));

const open = { barred: false, status: 'OPEN' } as const;
const actionsOf = (sim: DeviceSimCard | undefined, msisdn = '42130755') => {
  const navigation = { navigate: jest.fn(), popTo: jest.fn() };
  return { navigation, actions: getSimActions(sim, msisdn, navigation as never) };
};

test.each<[string, DeviceSimCard | undefined, string[]]>([
  ['no card', undefined, []],
  [
    'main card',
    { type: 'MAIN', inventoryProductId: 5, barringStatus: open },
    ['replace', 'block', 'activate', 'shortcut_order_sim', 'all_sims'],
  ],
  [
    'twin',
    { type: 'TWIN', inventoryProductId: 5, barringStatus: open },
    [
      ...['replace', 'block', 'activate', 'cancel', 'twinSettings', 'changeName'],
      ...['shortcut_order_sim', 'all_sims'],
    ],
  ],
  [
    'blocked data card without a product',
    { type: 'DATACARD1', barringStatus: { barred: true, status: 'BARRED' } },
    ['replace', 'unblock', 'activate', 'changeName', 'shortcut_order_sim', 'all_sims'],
  ],
  [
    'card that is being blocked',
    { type: 'MAIN', barringStatus: { barred: true, status: 'ADDING' } },
    ['replace', 'activate', 'shortcut_order_sim', 'all_sims'],
  ],
])('what can be done with a %s', (_, sim, keys) => {
  expect(actionsOf(sim).actions.map(({ key }) => key)).toEqual(keys);
});

test('every action uses the card’s own number, and none is offered without it', () => {
  const twin = { type: 'TWIN', inventoryProductId: 5, barringStatus: open } as const;
  const { actions, navigation } = actionsOf({ ...twin, msisdn: '42130756' });
  for (const { onPress } of actions) onPress?.();
  const sent = Object.fromEntries(navigation.navigate.mock.calls);
  expect(sent).toMatchObject({
    BlockSimCardScreen: { simMsisdn: '42130756' },
    ChooseSimCardTypeReplace: { msisdn: '42130755', simMsisdn: '42130756' },
    CancelSimScreen: { msisdn: '42130756', inventoryProductId: 5 },
    ChangeTwinSettingsScreen: { simMsisdn: '42130756' },
  });
  const findDead = (card: DeviceSimCard) =>
    actionsOf(card).actions.flatMap(({ key, onPress }) => (onPress ? [] : key));
  expect(findDead(twin)).toEqual(['replace', 'block', 'activate', 'cancel', 'twinSettings', 'changeName']);
  // The subscription's number stands for its main card.
  expect(findDead({ type: 'MAIN' })).toEqual(['activate']);
});

test('PUK codes show as loading, as a single code or as an error', () => {
  const show = (puk?: { data?: object; error: unknown }) =>
    toContentItems(makeSimDetails({ puk: puk && { ...puk, refetch: jest.fn() }, onCopy: jest.fn() }))
      .filter(({ type }) => type !== 'none')
      .map(({ key, type, isLoading }: ContentItem) => [key, type, isLoading]);
  expect(show()).toEqual([]);
  expect(show({ error: null })).toEqual([['PUK1', 'listTextLeftButtonRight', true]]);
  expect(show({ data: { puk1: '1' }, error: null })).toEqual([['PUK1', 'listTextLeftButtonRight', false]]);
  expect(show({ error: { errorCode: 4 } })).toMatchObject([[expect.anything(), 'stack', undefined]]);
});

test('the PUK codes of somebody else’s card aren’t even asked for', async () => {
  const { requests, show } = makeTestApp({
    'GET /handsets/v1/': [{ simCard: { msisdn: '42130755', iccId: '8947' } }],
    'GET /mobile-subscription/v1/tel:42130755': { subscriptionId: 1, roles: ['PAYER'] },
  });
  show(SimCardOverviewScreen, { msisdn: '42130755', simMsisdn: '42130755', iccId: '8947' });
  await screen.findByText(/not allowed to see this PUK/);
  expect(requests.filter((request) => /puk/i.test(request))).toEqual([]);
});

test('a card that was just ordered is waited for, and not called missing when the devices can’t be read again', async () => {
  let answer = (_answer: unknown) => {};
  const { client, show } = makeTestApp({
    'GET /handsets/v1/': () => new Promise((resolve) => (answer = resolve)),
    'GET /mobile-subscription/v1/tel:42130759': neverAnswer,
  });
  client.setQueryData(getGetHandsetsQueryKey(), [], { updatedAt: 1 });
  show(SimCardOverviewScreen, { msisdn: '42130755', simMsisdn: '42130759', iccId: '' });
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => answer(refuse()));
  screen.getByText('Refused');
  await press('Try again');
  expect(screen.queryByText('Refused')).toBeNull();
});

test('the page of a missing card stays as it is while the network blocks another card', async () => {
  jest.useFakeTimers();
  const devices = 'GET /handsets/v1/';
  const { answers, show } = makeTestApp({
    [devices]: [{ simCard: { msisdn: '42130755', barringStatus: { status: 'ADDING' } } }],
    'GET /mobile-subscription/v1/tel:42130759': neverAnswer,
  });
  show(SimCardOverviewScreen, { msisdn: '42130755', simMsisdn: '42130759', iccId: '' });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.getByText('Try again');
  answers[devices] = neverAnswer;
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('Try again');
});
