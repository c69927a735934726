import { NullPermissionsService, type PermissionsService } from '@/core/permissions/PermissionsService';
import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { SnackService } from '@/core/snacks/SnackService';
import { type AnalyticsService, TestAnalyticsService } from './AnalyticsService';
import { type AuthService, TestAuthService } from './AuthService';
import { lazy } from './lazy';
import type { ServiceLocator } from './ServiceLocator';
import { NullVpnService, type VpnService } from './VpnService';

/** The default without a provider, and for tests. It sends nothing. */
export class TestServiceLocator implements ServiceLocator {
  resetServiceLocator = () => {};
  resetApp = async () => {};
  getPreferencesService = lazy(() => new PreferencesService(new InMemoryPreferenceStore()));
  getAuthService = lazy((): AuthService => new TestAuthService());
  getAnalyticsService = lazy((): AnalyticsService => new TestAnalyticsService());
  getSnackService = lazy(() => new SnackService());
  getVpnService = lazy((): VpnService => new NullVpnService());
  getPermissionsService = lazy((): PermissionsService => new NullPermissionsService());
}
