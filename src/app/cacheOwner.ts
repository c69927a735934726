import { textClaim } from '@/access/jwt';
import type { PreferencesService } from '@/core/preferences/PreferencesService';

/** Who the saved cache belongs to: the logged-in customer at this moment, or nobody. */
export const cacheOwner = (preferences: PreferencesService): string =>
  textClaim(preferences.get('auth')?.idToken, 'sub') ?? '';
