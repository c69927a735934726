import type { Role } from '@/api-client/shared-types';
import { currentLanguage$ } from '@/core/texts/getString';
import { toContentItems } from '@/framework/content/toContentItems';
import { makeFamilyContent } from './makeFamilyContent';

beforeAll(() => currentLanguage$.set('en'));

const subscription = (msisdn: string, roles: Role[], header?: string) => ({
  msisdn,
  roles,
  user: { lastName: 'Li' },
  promotedFeature: header ? { header } : undefined,
});

const show = (data: ReturnType<typeof subscription>[], error?: Error) =>
  makeFamilyContent({
    data: data as never,
    isPending: false,
    error,
    onRetry: jest.fn(),
    onOpenSubscription: jest.fn(),
    onOpenFeature: jest.fn(),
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
  expect(show(own).map(([key]) => key)).toEqual(['empty']);
  expect(show(own, new Error()).map(([key]) => key)).toEqual(['error']);
  const some = [subscription('2', ['OWNER'])];
  expect(show(some, new Error()).map(([key]) => key)).toEqual(['members', 'error']);
});
