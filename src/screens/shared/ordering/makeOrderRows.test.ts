import { currentLanguage$ } from '@/core/texts/getString';
import { makeTotalPriceRow } from './makeOrderRows';

test.each([
  [true, 'Incl. VAT'],
  [false, 'excl. VAT'],
  [undefined, undefined],
])('a total with the tax included: %s', (vatIncluded, info) => {
  currentLanguage$.set('en');
  const price = { value: 49, valueAddedTax: vatIncluded === undefined ? undefined : { vatIncluded } };
  const row = makeTotalPriceRow('total', 'generic_monthly_total_price', price, 'generic_excl_vat');
  expect(row.props).toMatchObject({ textRight: '49,-', info });
});
