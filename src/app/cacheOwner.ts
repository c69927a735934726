import { customerOf } from '@/access/jwt';
import type { PreferencesService } from '@/core/preferences/PreferencesService';

/** The owner of the saved cache: the customer who is logged in now, if any. */
export const cacheOwner = (preferences: PreferencesService): string =>
  customerOf(preferences.get('auth')) ?? '';
