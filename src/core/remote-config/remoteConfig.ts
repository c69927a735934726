import { dropNull } from '@/api-client/request/dropNull';
import { captureException } from '@/core/captureException';
import { remoteConfigService } from '@/platform/remoteConfig';
import { parseJson } from '../decoders';
import { defaults } from './defaults';
import type { FeatureFlag } from './featureFlags';

/** Keys that are read though they have no default. */
export type UndefaultedKey = 'UXSignals' | 'URLDownpaymentReadMore';
export type RemoteKey = keyof typeof defaults | FeatureFlag | UndefaultedKey;

/** False until the platform has a configured app with a project id; cheap enough to ask on each draw. */
export function isFirebaseInitialized(): boolean {
  return remoteConfigService.isConfigured();
}

async function succeeds(step: string, action: () => Promise<unknown>): Promise<boolean> {
  try {
    await action();
    return true;
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    captureException(new Error(`${step} failed: ${message}`));
    return false;
  }
}

/** Sets the defaults and fetches once. Values don't change afterwards, so readers need not follow them. */
export async function initializeRemoteConfig(): Promise<boolean> {
  if (!isFirebaseInitialized()) return false;
  return (
    (await succeeds('setDefaults', () => remoteConfigService.setDefaults(defaults))) &&
    (await succeeds('fetchAndActivate', () => remoteConfigService.fetchAndActivate()))
  );
}

/** Without the blanks around it that an editor may have pasted. */
export const remoteText = (key: RemoteKey): string => remoteConfigService.getValue(key).asString().trim();
export const remoteBoolean = (key: RemoteKey): boolean => remoteConfigService.getValue(key).asBoolean();
export const remoteNumber = (key: RemoteKey): number => remoteConfigService.getValue(key).asNumber();

/** Nothing when the value isn't JSON. Its shape is unchecked: every member may be missing. */
export const remoteJson = (key: RemoteKey): unknown => dropNull(parseJson(remoteText(key)));

/** For what customers pay for or agree to: a comma too many in the operator's value mustn't hide it. */
export const remoteJsonOrDefault = (key: keyof typeof defaults): unknown =>
  remoteJson(key) ?? parseJson(defaults[key]);

/** The elements of a comma list. */
export const remoteList = (key: RemoteKey): string[] => remoteText(key).split(/\s*,\s*/);
