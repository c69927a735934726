import * as z from 'zod/mini';
import { parseJson, validArray, withDefault } from '@/core/decoders';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import { backendConfig } from '@/core/preferences/records';
import type { PreferenceKey } from '@/core/preferences/schema';
import { type FeatureFlag, featureOverrideKey } from '@/core/remote-config/featureFlags';

const switchOff = () => withDefault(z.boolean(), () => false);

const testConfig = z.object({
  devMode: switchOff(),
  backends: validArray(backendConfig),
  featureFlagOnlyDevMode: switchOff(),
  /** Flags to switch on. */
  featureFlags: z.optional(validArray(z.string())),
});
export type TestConfig = z.infer<typeof testConfig>;

/** Throws when the value is no test configuration. Backends that don't fit are left out. */
const parseConfigPayLoad = (value: unknown): TestConfig => testConfig.parse(value);

/** Reads the configuration in a link: JSON in Base64 or Base64url. Undefined when it can't be read. */
export function handleTestConfig(payload: unknown): TestConfig | undefined {
  if (typeof payload !== 'string') return undefined;
  try {
    return parseConfigPayLoad(parseJson(atob(payload.replace(/-/g, '+').replace(/_/g, '/'))));
  } catch {
    // Whatever is wrong with it, the screen says that it can't be read.
    return undefined;
  }
}

function overrideFlag(flag: string, preferences: PreferencesService): void {
  try {
    preferences.set(featureOverrideKey(flag as FeatureFlag) as PreferenceKey, true);
  } catch {
    console.error('invalid feature flag', flag);
  }
}

export function installTestConfig(config: TestConfig, preferences: PreferencesService): void {
  preferences.set('_devMode', config.devMode);
  preferences.set('_featureFlagOnlyDevMode', config.featureFlagOnlyDevMode);
  preferences.set('_extraBackends', config.backends);
  for (const flag of config.featureFlags ?? []) overrideFlag(flag, preferences);
}
