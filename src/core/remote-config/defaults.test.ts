import { parseJson } from '../decoders';
import { defaults } from './defaults';

test('each default is a text, as the operator’s own values are', () => {
  expect(Object.entries(defaults).filter(([, value]) => typeof value !== 'string')).toEqual([]);
  const products = defaults.ProductsExcludedFromInventory.split(',');
  expect(products.filter((id, index) => !Number(id) || products.indexOf(id) !== index)).toEqual([]);
});

test('service error texts end with the service and the code that customer service asks for', () => {
  const texts = parseJson(defaults.apiErrorMessages);
  expect(texts).toMatchObject({
    2: { default: { NO: 'Det har oppstått en feil. Vent litt, og prøv på nytt. (Feilkode 1-2)' } },
    1101: { oauth: { EN: 'Invalid number and/or password. (Error code 9-1101)' } },
    54: { 'mobile-subscription': { EN: 'Provided ICCID is not issued by Veltrum' } },
  });
});

test.each([defaults.vippsErrorMessages_en, defaults.vippsErrorMessages_nb])(
  'payment errors read as code and text',
  (text) => {
    const entries = text.split(',,').map((entry) => entry.split(':'));
    expect(entries.every(([code, message, ...rest]) => Number(code) && message?.trim() && !rest.length)).toBe(
      true,
    );
  },
);
