import { defaults } from './defaults';

test('there are 165 defaults, and all of them are texts', () => {
  expect(Object.values(defaults).filter((value) => typeof value === 'string')).toHaveLength(165);
  console.log(
    Object.keys(JSON.parse(defaults.apiErrorMessages)).length,
    JSON.parse(defaults.themes).length,
    JSON.parse(defaults.securityProducts).products.length,
  );
});
