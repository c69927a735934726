import { AppPackageInfo } from '@/core/appPackage';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import { now } from '@/platform/clock';
import { generateScopesString } from './scopes';

/**
 * Stores the tokens of a new login and the scopes that it asked for; if these were missing, the app would log in again.
 * The granted scopes don't matter: the provider may grant fewer, and would do so again.
 */
export function storeLogin(preferences: PreferencesService, auth: AuthRecord): void {
  preferences.set('authScopesInfo', {
    timestamp: new Date(now()).toISOString(),
    appVersion: AppPackageInfo.version,
    scopes: generateScopesString(),
  });
  preferences.set('auth', auth);
}
