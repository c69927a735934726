/*
 * Checks how a flag gets its value from the operator's config and the local preferences, and which
 * flags end up as crash report tags. The hook is rendered with a locator of its own for each case,
 * and its preferences are changed afterwards, so the cases also show that the hook follows them.
 */
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { recorder } from '@/platform/recorder';
import { remoteConfigService } from '@/platform/remoteConfig';
import { ServiceLocatorContext } from '../locator/ServiceLocatorContext';
import { TestServiceLocator } from '../locator/TestServiceLocator';
import { preferenceKeys } from '../preferences/schema';
import { defaults } from './defaults';
import { defaultFlags, featureOverrideKey, LocalFeatureFlags } from './featureFlags';
import { useFeature, useSetSentryFlagsInScope } from './useFeature';

beforeAll(() => remoteConfigService.setDefaults(defaults));

const flag = 'featureFlagShowTV';

// The operator's value of the flag is true. An override of false wins as soon as either preference
// is on, and is ignored when both are off. In the last row both are on, but `undefined` is no
// boolean, so the operator's value stays.
test.each([
  { devMode: false, onlyFlags: false, override: false, expected: true },
  { devMode: true, onlyFlags: false, override: false, expected: false },
  { devMode: false, onlyFlags: true, override: false, expected: false },
  { devMode: true, onlyFlags: true, override: undefined, expected: true },
])('$devMode, $onlyFlags, $override: $expected', ({ devMode, onlyFlags, override, expected }) => {
  const locator = new TestServiceLocator();
  const { result } = renderHook(() => useFeature(flag), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ServiceLocatorContext value={locator}>{children}</ServiceLocatorContext>
    ),
  });
  expect(result.current).toBe(true);
  act(() => {
    const preferences = locator.getPreferencesService();
    preferences.set('_devMode', devMode);
    preferences.set('_featureFlagOnlyDevMode', onlyFlags);
    preferences.set(featureOverrideKey(flag), override);
  });
  expect(result.current).toBe(expected);
});

// `useFeature` casts the override key to `PreferenceKey`, so the compiler doesn't notice a flag
// without a preference; this test does.
test('each local flag has a preference for its override', () => {
  const flags = Object.keys(LocalFeatureFlags) as (keyof typeof LocalFeatureFlags)[];
  expect(
    flags.map(featureOverrideKey).filter((key) => !preferenceKeys.some((known) => known === key)),
  ).toEqual([]);
});

test('tags crash reports with the operator’s flags', () => {
  recorder.clear();
  renderHook(() => useSetSentryFlagsInScope());
  const tags = recorder.get('crashReporter').map(({ values }) => values);
  // Equal counts show that config values which aren't flags get no tag.
  expect(tags).toHaveLength(Object.keys(defaultFlags).length);
  expect(tags).toEqual(
    expect.arrayContaining([
      ['ShowTV', 'true'],
      ['enableEsimApis', 'true'],
      ['ShowZerudaruver', 'false'],
    ]),
  );
});
