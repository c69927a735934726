import type { PermissionsService } from '@/core/permissions/PermissionsService';
import type { PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import type { SnackService } from '@/core/snacks/SnackService';
import type { AnalyticsService } from './AnalyticsService';
import type { AuthService } from './AuthService';
import type { VpnService } from './VpnService';

export interface ResetOptions {
  isLogout?: boolean;
  /** Another customer's login, for which the app starts over. */
  nextLogin?: AuthRecord;
}
export type ResetApp = (options?: ResetOptions) => Promise<void>;

/** The services of one login, until its log-out or reset. Each is created on first use. */
export interface ServiceLocator {
  /** Called with the next locator after a reset. The app's root sets it. */
  resetServiceLocator: (locator: ServiceLocator) => void;
  /** Ends the login and its locator; never rejects. */
  resetApp: ResetApp;
  getPreferencesService(): PreferencesService;
  getAuthService(): AuthService;
  getAnalyticsService(): AnalyticsService;
  getSnackService(): SnackService;
  getVpnService(): VpnService;
  getPermissionsService(): PermissionsService;
}
