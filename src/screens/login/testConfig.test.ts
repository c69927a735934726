import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { countText } from './TestConfigInstallScreen';
import { handleTestConfig, installTestConfig } from './testConfig';

const sivlo = {
  id: 'atest',
  name: 'SIVLO',
  apiHost: 'https://api.test.example',
  loginType: 'veltrumIdPlusTest',
};
const encode = (config: unknown) => Buffer.from(JSON.stringify(config), 'latin1').toString('base64');
const other = { ...sivlo, id: 'b' };

test.each([
  [{ backends: [sivlo] }, '• SIVLO'],
  [{ backends: [] }, '0 configs'],
  [{ backends: [sivlo, other, { id: 'no name' }] }, '2 configs'],
  [{ backends: [sivlo], featureFlags: [] }, '0'],
  [{ backends: [sivlo], featureFlags: ['featureFlagShowTV', 7, 'featureFlagOnboarding'] }, '2'],
])('%j offers to install "%s"', (config, label) => {
  const read = handleTestConfig(encode(config));
  expect(read && countText(read)).toBe(label);
});

test.each([
  undefined,
  7,
  '%%%',
  'bm8ganNvbg==',
  encode([]),
  encode({}),
  encode({ backends: [], featureFlags: 1 }),
])('%j can’t be read', (payload) => expect(handleTestConfig(payload)).toBeUndefined());

test('Base64 and Base64url are read', () => {
  const payload = encode({ backends: [{ ...sivlo, name: 'ÿþ?>' }] });
  expect(payload).toMatch(/[+/]/);
  const inUrls = payload.replace(/\+/g, '-').replace(/\//g, '_').replace(/=/g, '');
  expect(handleTestConfig(inUrls)).toEqual(handleTestConfig(payload));
  expect(handleTestConfig(payload)?.backends[0]?.name).toBe('ÿþ?>');
});

test('an installed configuration replaces the last one and outlives a logout; overrides stay', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const preferences = new PreferencesService(new InMemoryPreferenceStore());
  const install = (config: object) => {
    const read = handleTestConfig(encode(config));
    if (read) installTestConfig(read, preferences);
  };
  install({
    devMode: true,
    backends: [sivlo],
    featureFlags: ['featureFlagNobodyKnows', 'featureFlagShowTV'],
  });
  expect(log).toHaveBeenCalledWith('invalid feature flag', 'featureFlagNobodyKnows');
  install({ devMode: 'true', featureFlagOnlyDevMode: true, backends: [other] });
  const next = await preferences.disableAndClear();
  expect(next.get('_devMode')).toBe(false);
  expect(next.get('_featureFlagOnlyDevMode')).toBe(true);
  expect(next.get('_extraBackends')).toEqual([other]);
  expect(next.get('_featureFlagShowTVOverride')).toBe(true);
});
