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
    const newValue = typeof next === 'function' ? next(preferences.get(key)) : next;
    preferences.set(key, newValue);
    if (sync) void mirrorSetting(key, newValue);
  };
  return [value, setValue];
}
