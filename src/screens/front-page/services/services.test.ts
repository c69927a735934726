import { currentLanguage$ } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import {
  getDuvoFrontpageValues,
  getInsuranceFrontpageValues,
  getOstrikFrontpageValues,
} from './frontpageValues';
import { makeServicesSectionContent } from './makeServicesSectionContent';

beforeAll(() => currentLanguage$.set('nb'));

const error = Object.assign(new Error('broken'), { errorCode: 5 });
const loaded = <Data>(data: Data) => ({ data, error: null, isPending: false });
const pending = { error: null, isPending: true };
const failed = { error, isPending: false };
const nothing = () => {};

test.each([
  [
    'both lists',
    loaded({ duvoSubscriptions: [1] }),
    loaded({ downPayments: [2, 3] }),
    { numberOfAgreements: 3 },
  ],
  ['one list, the other failed', failed, loaded({ downPayments: [2, 3] }), { error, numberOfAgreements: 2 }],
  [
    'an older list after a failed refresh',
    { ...loaded({ duvoSubscriptions: [1] }), error },
    loaded({ downPayments: [] }),
    { numberOfAgreements: 1 },
  ],
  [
    'one list, the other on its way',
    pending,
    loaded({ downPayments: [2] }),
    { isLoading: true, numberOfAgreements: 1 },
  ],
  ['no list', failed, failed, { error, numberOfAgreements: 0 }],
])('counts the agreements of %s', (_, duvo, downPayments, expected) => {
  expect(getDuvoFrontpageValues(duvo as never, downPayments as never)).toEqual({
    isLoading: false,
    ...expected,
  });
});

const theft = (status: string) => loaded({ inventory: { idTheftInsurance: { status } } });
test.each([
  ['with the one against theft', theft('SUBSCRIBING'), loaded({ insurances: [1] }), { count: 2 }],
  ['without it', theft('NOT_SUBSCRIBING'), loaded({ insurances: [1] }), { count: 1 }],
  ['and tells that half is unknown', failed, loaded({ insurances: [1] }), { error, count: 1 }],
  ['or on its way', pending, loaded({ insurances: [1] }), { isLoading: true, count: 1 }],
])('counts insurances %s', (_, agreements, insurances, expected) => {
  expect(getInsuranceFrontpageValues(agreements as never, insurances as never)).toEqual({
    isLoading: false,
    ...expected,
  });
});

test('company equipment is told of the numbers that are known, and a failure of each other', () => {
  const info = { phoneNumber: '42130755' };
  const none = { isLoading: false, content: [] };
  expect(getOstrikFrontpageValues([])).toEqual(none);
  expect(getOstrikFrontpageValues([failed, loaded(info)])).toEqual({
    ...none,
    error: [error],
    content: [info],
  });
  expect(getOstrikFrontpageValues([failed, failed])).toEqual({ ...none, error: [error, error] });
});

describe('the rows', () => {
  const none = { isLoading: false };
  const bundles = [{ bundleKey: 'b', services: [{ type: 'none' as const }] }];
  const rowsOf = (
    segment: 'mobile' | 'family' | 'lyndaro' | 'internet',
    duvo = {},
    insurance = {},
    ostrik = {},
  ) =>
    makeServicesSectionContent({
      subscriptionInView: 'b',
      segment,
      duvo: { ...none, ...duvo },
      insurance: { ...none, ...insurance },
      ostrik: { ...none, ...ostrik },
      lyndaroServices: bundles,
      openDuvo: nothing,
      openInsurances: nothing,
      openOstrik: nothing,
      onRetry: nothing,
    }) as StackItem[];
  const textOf = (row?: StackItem) =>
    row?.props.slots[0]?.blocks[0]?.props as { title: string; tagline?: string };

  test('are what the segment in view has', () => {
    expect(rowsOf('lyndaro')).toBe(bundles[0]?.services);
    expect(rowsOf('internet', { numberOfAgreements: 1 })).toEqual([]);
    expect(rowsOf('family', { numberOfAgreements: 0 }, { count: 0 })).toEqual([]);
  });

  test('say how many there are', () => {
    const [duvo, insurance] = rowsOf('mobile', { numberOfAgreements: 3 }, { count: 1 });
    expect(textOf(duvo).tagline).toBe('Du har 3 enheter med avtale');
    expect(textOf(insurance).tagline).toBe('Du har 1 forsikring fra Veltrum');
  });

  test('lead to what is known although there may be more, and then tell no number', () => {
    const ostrik = { error: [error], content: [{ phoneNumber: '1' }] };
    const rows = rowsOf('mobile', { error, numberOfAgreements: 2 }, { error, count: 1 }, ostrik);
    const known = rows.filter(({ props }) => props.onPress);
    expect(known.map(({ key }) => key)).toEqual(['duvo_info_card', 'ostrik_device_1']);
    expect(rows).toHaveLength(5);
    expect(textOf(known[0]).tagline).toBe('');
  });

  test('show each failure, or a single one when everything fails', () => {
    expect(rowsOf('mobile', { error }, { count: 1 }).map((row) => textOf(row).title)).toEqual([
      'Kunne ikke laste DUVO',
      'Forsikringer',
    ]);
    const total = rowsOf('mobile', { error }, { error }, { error: [error, error] });
    expect(total.map((row) => textOf(row).title)).toEqual(['Kunne ikke laste tjenester']);
  });

  test.each([
    [{ error }, { error }, {}],
    [{}, {}, { error: [error, error] }],
  ])('have keys of their own, so that none stays once it is mended', (duvo, insurance, ostrik) => {
    const keys = rowsOf('mobile', duvo, insurance, ostrik).map(({ key }) => key);
    expect(new Set(keys).size).toBe(2);
  });
});
