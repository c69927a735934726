import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { mirrorSetting } from './mirrorSetting';
import type { PreferenceKey, Preferences } from './schema';

export type PreferenceSetter<K extends PreferenceKey> = (
  next: Preferences[K] | ((current: Preferences[K]) => Preferences[K]),
) => void;

/** A preference and its setter. With `sync` each written value also goes to the customer's settings at the operator. */
export function usePreference<K extends PreferenceKey>(
  key: K,
  sync = false,
): [Preferences[K], PreferenceSetter<K>] {
  const preferences = usePreferencesService();
  const value = useObservable(preferences.observe(key));
  const setValue: PreferenceSetter<K> = (next) => {
    const before = preferences.get(key);
    preferences.set(key, typeof next === 'function' ? next(before) : next);
    if (!sync) return;
    preferences.rememberUnsentChange(key, before);
    // Until the operator's value has come, the one here may lack what other phones have added.
    if (preferences.areSettingsMerged$.get()) void mirrorSetting(preferences, key);
  };
  return [value, setValue];
}
