import { AppPackageInfo } from '@/core/appPackage';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import { now } from '@/platform/clock';
import { generateScopesString } from './scopes';

/**
 * Stores the tokens of a new login, and which scopes it asked for: without these the app would log in again. The
 * provider may grant fewer, which another login wouldn't change.
 */
export function storeLogin(preferences: PreferencesService, auth: AuthRecord): void {
  preferences.set('authScopesInfo', {
    timestamp: new Date(now()).toISOString(),
    appVersion: AppPackageInfo.version,
    scopes: generateScopesString(),
  });
  preferences.set('auth', auth);
}
