import type { MobileProduct, MobileProducts } from '@/api-client/services/mobile-product/types';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { remoteConfigService } from '@/platform/remoteConfig';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { describeSimOrder, makeSimOrder } from './describeSimOrder';
import { makeSimOffersContent } from './makeSimOffersContent';

beforeAll(() => {
  currentLanguage$.set('en');
  return remoteConfigService.setDefaults(defaults);
});

test.each([
  ['TWIN', 'ESIM', { simcardProductsToAdd: [{ productId: '7', parameters: { formFactor: 'E_SIM' } }] }],
  ['MAIN', 'DEFAULT', { mainSimcardProduct: { formFactor: 'MULTI_SIM' } }],
] as const)('a %s card in the form %s is ordered with %j', (newSimType, newSimSupport, card) => {
  expect(makeSimOrder({ msisdn: '+4742130755', productId: 7, newSimSupport, newSimType })).toEqual({
    changeSubscriptions: [{ msisdn: '42130755', ...card }],
    newSubscriptions: [],
    importSubscriptions: [],
  });
});

const price = (type: string, value: number) => ({ type, value });
const offer = (facts: Partial<MobileProduct> = {}, value = 49): MobileProducts => ({
  offers: [
    {
      productFamilyId: 1,
      sortOrder: 1,
      category: 'SIM_CARDS',
      products: [
        {
          productId: 7,
          productName: 'Data',
          sortOrder: 1,
          classifications: [{ name: 'Multi-SIM Data' }],
          orderableInstances: [
            { index: 2, prices: [price('MONTHLY_LIST_PRICE', 999)] },
            { index: 1, prices: [price('MONTHLY_LIST_PRICE', value)] },
          ],
          ...facts,
        },
      ],
    },
  ],
});
const employee = { isCorporate: true, hasInvoiceControl: false };

test.each<[string, Parameters<typeof describeSimOrder>, object]>([
  ['a private customer', [offer(), 7, {}], { hasTerms: true, isEmployerCharged: false }],
  ['an employee', [offer(), 7, employee], { hasTerms: false, isEmployerCharged: true }],
  ['an employee, for free', [offer({}, 0), 7, employee], { hasTerms: false, isEmployerCharged: false }],
  [
    'an employee who pays',
    [offer({ mustBePaidPrivately: true, businessPricesAreHidden: true }), 7, employee],
    { hasTerms: true, isEmployerCharged: false },
  ],
  [
    'an employee with invoice control',
    [offer({ businessPricesAreHidden: true }), 7, { isCorporate: true }],
    { hasTerms: false, isEmployerCharged: false, arePricesHidden: true },
  ],
  [
    'a private customer whose product hides business prices',
    [offer({ businessPricesAreHidden: true }), 7, {}],
    { hasTerms: true, isEmployerCharged: false },
  ],
])('who agrees to terms and who pays: %s', (_, order, { ...expected }) => {
  const description = describeSimOrder(...order);
  expect(description).toMatchObject({ simName: 'Data card' });
  expect({
    hasTerms: description?.terms !== undefined,
    isEmployerCharged: description?.isEmployerCharged,
    arePricesHidden: description?.arePricesHidden,
  }).toEqual({ arePricesHidden: false, ...expected });
});

test('the price is that of the first instance; a card that is not offered has no description', () => {
  expect(describeSimOrder(offer(), 7)?.monthlyEffectivePrice?.value).toBe(49);
  expect(describeSimOrder(offer(), 8)).toBeUndefined();
  expect(describeSimOrder(offer({ orderableInstances: undefined }), 7)).toBeUndefined();
  expect(describeSimOrder(undefined, 7)).toBeUndefined();
});

test('offers look empty only when the last answer has none and no other is on its way', () => {
  const keys = (offers: MobileProducts['offers'], facts: object = {}) =>
    makeSimOffersContent({ ...makeQueryState(offers), ...facts }, jest.fn()).content.flatMap((section) =>
      section.data.map(({ key }) => key),
    );
  const others = [{ ...offer().offers?.[0], category: 'SETTINGS' } as never];
  const isFailed = { isSuccess: false, error: new Error() };
  const isReading = { isSuccess: false, isFetching: true };
  expect(keys(offer().offers, { ...isFailed, ...isReading })).toEqual(['key_7']);
  expect(keys(others)).toEqual([expect.stringContaining('No available SIM cards')]);
  expect(keys(others, { ...isReading, dataUpdatedAt: 1 })).toHaveLength(2);
  expect(keys(others, isFailed)).toEqual([expect.stringContaining('read_error')]);
  expect(keys(undefined, isFailed)).toEqual([expect.stringContaining('read_error')]);
  expect(keys(undefined, isReading)).toHaveLength(2);
});
