import { useState } from 'react';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { PreferenceKey } from '@/core/preferences/schema';
import { type FeatureFlag, featureOverrideKey, LocalFeatureFlags } from '@/core/remote-config/featureFlags';
import { remoteBoolean } from '@/core/remote-config/remoteConfig';
import { showDialog } from '@/platform/dialog';

export interface FeatureFlagEntry {
  key: FeatureFlag;
  description: string;
  /** The value set on this device; undefined when the remote configuration applies. */
  overrideValue?: boolean;
  remoteValue: boolean;
  currentValue: boolean;
  /** Inverts the flag on this device. */
  onOverride: () => void;
  onReset: () => void;
}

const flags = (Object.keys(LocalFeatureFlags) as (keyof typeof LocalFeatureFlags)[]).sort((one, other) =>
  LocalFeatureFlags[one].description.localeCompare(LocalFeatureFlags[other].description, 'en'),
);
const keyOf = (flag: FeatureFlag) => featureOverrideKey(flag) as PreferenceKey;

const readOverrides = (preferences: PreferencesService) =>
  new Map(
    flags.map((flag) => {
      const stored = preferences.get(keyOf(flag));
      return [flag, typeof stored === 'boolean' ? stored : undefined];
    }),
  );

/** The app's flags, with their overrides on this device. */
export function useFeatureFlags() {
  const preferences = usePreferencesService();
  const [overrides, setOverrides] = useState(() => readOverrides(preferences));
  const [isResettingOverrides, setIsResettingOverrides] = useState(false);
  const change = (action: () => void) => {
    action();
    setOverrides(readOverrides(preferences));
  };

  const featureFlagsWithOverrides = flags.map((key): FeatureFlagEntry => {
    const overrideValue = overrides.get(key);
    const remoteValue = remoteBoolean(key);
    const currentValue = overrideValue ?? remoteValue;
    return {
      key,
      description: LocalFeatureFlags[key].description,
      overrideValue,
      remoteValue,
      currentValue,
      onOverride: () => change(() => preferences.set(keyOf(key), !currentValue)),
      onReset: () => change(() => preferences.remove(keyOf(key))),
    };
  });

  const resetOverrides = () => {
    setIsResettingOverrides(true);
    const end = () => setIsResettingOverrides(false);
    const reset = () => {
      change(() => {
        for (const flag of flags) preferences.remove(keyOf(flag));
      });
      end();
    };
    showDialog('Resetting all flags', 'Are you sure you wnat to remove all overrides ?', [
      { text: 'Cancel', style: 'cancel', onPress: end },
      { text: 'Reset', style: 'destructive', onPress: reset },
    ]);
  };
  return { featureFlagsWithOverrides, resetOverrides, isResettingOverrides };
}
