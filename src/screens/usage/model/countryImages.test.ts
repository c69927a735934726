import { PixelRatio } from 'react-native';
import { defaults } from '@/core/remote-config/defaults';
import { remoteConfigService } from '@/platform/remoteConfig';
import { getContinentIllustration, getCountryFlag, getPixelDensityIdentifier } from './countryImages';

const setRatio = (ratio: number) => jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
const setGraphics = (geoGraphics: string) => remoteConfigService.setDefaults({ ...defaults, geoGraphics });

test.each([
  [1, '1X'],
  [1.5, '1X'],
  [2, '2X'],
  [2.5, '2X'],
  [3, '3X'],
])('at %s pixels a point the pictures are those of %s', async (ratio, density) => {
  setRatio(ratio);
  await remoteConfigService.setDefaults(defaults);
  expect(getPixelDensityIdentifier()).toBe(density);
  expect(getCountryFlag('SE')).toMatch(new RegExp(`/SE_${density}.png$`));
  expect(getContinentIllustration('satellite')).toMatch(new RegExp(`Satellite_${density}.png$`));
  expect(getContinentIllustration('atlantis')).toBe('');
});

test('fills in one code; without an address there is no picture', async () => {
  setRatio(1);
  await setGraphics(JSON.stringify({ flags: { '1X': '[country_code]/[country_code]' } }));
  expect(getCountryFlag('$&')).toBe('$&/[country_code]');
  setRatio(3);
  expect(getCountryFlag('SE')).toBe('');
  expect(getContinentIllustration('satellite')).toBe('');
  await setGraphics('not JSON');
  expect(getCountryFlag('SE')).toBe('');
});
