/*
 * Runs the remote config functions against the platform's service, with spies on the three calls
 * that startup makes. Startup goes through a configured check, then the defaults, then one fetch,
 * and a failing step ends it with `false` and one crash report. The readers work on whatever
 * defaults the service holds at that moment, so the tests that read values set them first.
 */
import { recorder } from '@/platform/recorder';
import { remoteConfigService } from '@/platform/remoteConfig';
import { defaults } from './defaults';
import {
  initializeRemoteConfig,
  remoteBoolean,
  remoteJson,
  remoteList,
  remoteNumber,
  remoteText,
} from './remoteConfig';

const isConfigured = jest.spyOn(remoteConfigService, 'isConfigured').mockReturnValue(true);
const setDefaults = jest.spyOn(remoteConfigService, 'setDefaults');
const fetchAndActivate = jest.spyOn(remoteConfigService, 'fetchAndActivate');

beforeEach(() => {
  recorder.clear();
  // `mockClear` forgets the calls only; the new resolved value is what replaces the rejection that
  // a test has left behind. `false` stands for a fetch that activated nothing new, which still
  // counts as success.
  fetchAndActivate.mockClear().mockResolvedValue(false);
});

const reports = () => recorder.get('crashReporter').map(({ values }) => String(values[0]));

test('is ready when the fetch succeeds, whether or not it changed anything', async () => {
  expect(await initializeRemoteConfig()).toBe(true);
  expect(setDefaults).toHaveBeenCalledWith(defaults);
  expect(reports()).toEqual([]);
});

test('reports a failed fetch and reads the defaults', async () => {
  fetchAndActivate.mockRejectedValue(new Error('offline'));
  expect(await initializeRemoteConfig()).toBe(false);
  expect(reports()).toEqual(['Error: fetchAndActivate failed: offline']);
  expect(remoteBoolean('featureFlagHideMoreInformationFlendo')).toBe(true);
  expect(remoteBoolean('featureFlagHideMoreInformationSpeedReduction')).toBe(false);
  expect(remoteNumber('vpnProductId')).toBe(78580);
  expect(remoteList('PrePaidTopUpDefaultAmounts')).toEqual(['200', '400', '1000']);
  expect(remoteJson('TuvraPricePlanIds')).toEqual({ JORVO_CLASSIC: 113, JORVO_AND_STREAMING: 112 });
  expect(remoteJson('bottomTabAnimation')).toBeUndefined();
});

test('does not fetch without defaults, nor without a configured app', async () => {
  // Rejects with a plain string, so the report is made with `String(error)` instead of
  // `error.message`.
  setDefaults.mockRejectedValueOnce('full');
  expect(await initializeRemoteConfig()).toBe(false);
  expect(reports()).toEqual(['Error: setDefaults failed: full']);
  isConfigured.mockReturnValueOnce(false);
  expect(await initializeRemoteConfig()).toBe(false);
  // Covers both attempts above, as the calls are cleared only between tests.
  expect(fetchAndActivate).not.toHaveBeenCalled();
});

test('blanks that an editor has typed don’t count', async () => {
  await remoteConfigService.setDefaults({
    ShopTabEndpoint: 'https://a.example/shop\n',
    QueltaProductIds: ' 1, 2 ,3',
  });
  expect(remoteText('ShopTabEndpoint')).toBe('https://a.example/shop');
  expect(remoteList('QueltaProductIds')).toEqual(['1', '2', '3']);
});
