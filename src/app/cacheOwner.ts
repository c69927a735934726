import { parseJson } from '@/core/decoders';
import type { PreferencesService } from '@/core/preferences/PreferencesService';

function decodePayload(token: string): string | undefined {
  try {
    return atob((token.split('.')[1] ?? '').replace(/-/g, '+').replace(/_/g, '/'));
  } catch {
    // Not base64, so not a token that names anybody.
    return undefined;
  }
}

/** Who the saved cache belongs to: the logged-in customer at this moment, or nobody. */
export function cacheOwner(preferences: PreferencesService): string {
  const claims = parseJson(decodePayload(preferences.get('auth')?.idToken ?? ''));
  return (claims as { sub?: string } | undefined)?.sub ?? '';
}
