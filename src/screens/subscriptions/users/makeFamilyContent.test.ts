import type { Role } from '@/api-client/shared-types';
import { currentLanguage$ } from '@/core/texts/getString';
import { toContentItems } from '@/framework/content/toContentItems';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { makeFamilyContent } from './makeFamilyContent';

beforeAll(() => currentLanguage$.set('en'));

const subscription = (msisdn: string, roles: Role[], header?: string) => ({
  msisdn,
  roles,
  user: { lastName: 'Li' },
  promotedFeature: header ? { header } : undefined,
});

const answer = makeQueryState([]);
const actions = {
  answers: [answer],
  isPending: false,
  onRetry: jest.fn(),
  onOpenSubscription: jest.fn(),
  onOpenFeature: jest.fn(),
};

const show = (data: ReturnType<typeof subscription>[], error?: Error) =>
  makeFamilyContent({
    ...actions,
    data: data as never,
    error,
    ...(error && { answers: [{ ...answer, isSuccess: false, error }] }),
  }).map(({ key, data: cards }) => [key, ...toContentItems(cards).map((card) => card.key)]);

test('members are the users of numbers that the customer owns; shared services include the customer’s own', () => {
  const all = [
    subscription('1', ['OWNER', 'USER'], 'Own'),
    subscription('2', ['OWNER']),
    subscription('3', ['PAYER'], 'Paid'),
    subscription('4', ['USER'], 'Used'),
  ];
  expect(show(all)).toEqual([
    ['members', '2'],
    ['shared_services', 'Own__1', 'Paid__3'],
  ]);
});

test('a family that was read only in part looks neither empty nor complete', () => {
  const own = [subscription('1', ['OWNER', 'USER'])];
  expect(show(own)).toEqual([['empty', expect.stringContaining('No compatible subscriptions')]]);
  expect(show(own, new Error())).toEqual([['empty', expect.stringContaining('read_error')]]);
  const some = [subscription('2', ['OWNER'])];
  expect(show(some, new Error()).map(([key]) => key)).toEqual(['members', 'error']);
});

test.each([
  [{ firstName: 'Ada', lastName: 'Li' }, 'Ada'],
  [{ lastName: 'Li' }, 'Li'],
  [{}, '420 00 001'],
])('the card of %j is called "%s"', (user, name) => {
  const member = { ...subscription('42000001', ['OWNER']), user };
  const [card] = makeFamilyContent({ ...actions, data: [member as never] }).flatMap(({ data }) =>
    toContentItems(data),
  );
  expect(JSON.stringify(card)).toContain(`"title":"${name}"`);
});
