import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { currentLanguage$ } from '@/core/texts/getString';
import { recordActions } from '../cards/testing/recordActions';
import { makeTvSegment } from './makeTvSegment';

beforeAll(() => currentLanguage$.set('en'));
const { actionDelegate } = recordActions();

const makeFixed = (id: string, addressId: number, changes: Partial<FixedSubscription> = {}) =>
  ({ id, category: 'TV', address: { addressId }, ...changes }) as FixedSubscription;
const makeRecord = (subscriptionId: string) => ({
  data: { type: 'TUVRA', subscriptionId, pricePlanId: 112, name: 'Jorvo' } as const,
  isLoading: false,
});
const read = (...subscriptions: FixedSubscription[]) => ({
  fixed: { data: { subscriptions }, error: null, isPending: false },
});
const failure = new Error();

type Reads = Partial<Parameters<typeof makeTvSegment>[0]>;
test.each<[string, Reads, cards: (string | undefined)[], hasTv: boolean | undefined]>([
  ['internet alone', read(makeFixed('1', 7, { category: 'BB' })), [], false],
  ['plain TV', read(makeFixed('1', 7)), ['1'], true],
  [
    'TV that both services know',
    { ...read(makeFixed('1', 7, { accountId: 'T1' }), makeFixed('2', 7)), records: [makeRecord('T1')] },
    ['2', 'T1'],
    true,
  ],
  [
    'a chosen address',
    {
      ...read(makeFixed('1', 7), makeFixed('2', 8), makeFixed('3', 8, { accountId: 'T1' })),
      records: [makeRecord('T1')],
      primaryAddressId: '8',
    },
    ['2', 'T1', '1'],
    true,
  ],
  ['no answer yet', { fixed: { error: null, isPending: true } }, [], undefined],
  ['a failed read', { fixed: { error: failure, isPending: false } }, ['error:1'], undefined],
  [
    'a failed read beside TV',
    { fixed: { error: failure, isPending: false }, records: [makeRecord('T1')] },
    ['T1'],
    true,
  ],
  ['an earlier answer after a failure', { fixed: { ...read().fixed, error: failure } }, [], false],
  ['no list of TV subscriptions', { ...read(), listFailure: failure }, [], undefined],
])('with %s', (_, reads, cards, hasTv) => {
  const nothing = { ...read(), records: [], listFailure: null, primaryAddressId: undefined };
  const segment = makeTvSegment({ ...nothing, ...reads }, actionDelegate);
  expect(segment.subCards.map(({ key }) => key)).toEqual(cards);
  expect(segment.hasTv).toBe(hasTv);
});

test('each plain TV subscription tells its place on the page', () => {
  const reads = { ...read(makeFixed('1', 7), makeFixed('2', 8)), records: [], listFailure: null };
  const { subCards } = makeTvSegment({ ...reads, primaryAddressId: '8' }, actionDelegate);
  expect(subCards).toMatchObject([
    { key: '2', accessibilityLabel: 'Subscription 1 of 2. Jorvo.' },
    { key: '1', accessibilityLabel: 'Subscription 2 of 2. Jorvo.' },
  ]);
});
