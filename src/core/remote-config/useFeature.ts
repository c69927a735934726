import { useEffect } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import { remoteConfigService } from '@/platform/remoteConfig';
import { usePreferencesService } from '../locator/ServiceLocatorContext';
import type { PreferenceKey } from '../preferences/schema';
import { useObservable } from '../useObservable';
import { type FeatureFlag, featureOverrideKey } from './featureFlags';
import { remoteBoolean } from './remoteConfig';

/** Whether a feature is on. On a developer's device an override counts before the operator's value. */
export function useFeature(flag: FeatureFlag): boolean {
  const preferences = usePreferencesService();
  const devMode = useObservable(preferences.observe('_devMode'));
  const onlyFlags = useObservable(preferences.observe('_featureFlagOnlyDevMode'));
  // A flag that can't be overridden has no such preference, and its holder stays empty.
  const override = useObservable(preferences.observe(featureOverrideKey(flag) as PreferenceKey));
  return (devMode || onlyFlags) && typeof override === 'boolean' ? override : remoteBoolean(flag);
}

/** Tags crash reports with the operator's value of each flag. The values stay the same while the app runs. */
export function useSetSentryFlagsInScope(): void {
  useEffect(() => {
    for (const [key, value] of Object.entries(remoteConfigService.getAll())) {
      if (!key.toLowerCase().startsWith('featureflag')) continue;
      crashReporter.setTag(key.replaceAll('featureFlag', ''), String(value.asBoolean()));
    }
  }, []);
}
