import { parseJson } from '@/core/decoders';
import type { PreferencesService } from '@/core/preferences/PreferencesService';

/** Who the saved cache belongs to: the logged-in customer at this moment, or nobody. */
export function cacheOwner(preferences: PreferencesService): string {
  const payload = preferences.get('auth')?.idToken.split('.')[1];
  if (!payload) return '';
  const claims = parseJson(atob(payload.replace(/-/g, '+').replace(/_/g, '/'))) as
    | { sub?: string }
    | undefined;
  return claims?.sub ?? '';
}
