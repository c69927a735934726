import { parseJson } from '../decoders';
import { defaults } from './defaults';

test('there is a text for each of the 165 keys', () => {
  expect(Object.values(defaults).filter((value) => typeof value === 'string')).toHaveLength(165);
  expect(new Set(defaults.ProductsExcludedFromInventory.split(',')).size).toBe(131);
});

test('service error texts end with the service and the code that customer service asks for', () => {
  const texts = parseJson(defaults.apiErrorMessages);
  expect(Object.keys(texts as object)).toHaveLength(75);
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
    expect(entries).toHaveLength(23);
    expect(entries.every(([code, message, ...rest]) => Number(code) && message?.trim() && !rest.length)).toBe(
      true,
    );
  },
);
