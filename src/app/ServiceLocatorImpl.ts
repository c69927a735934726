import { AuthServiceImpl } from '@/access/AuthServiceImpl';
import { AnalyticsServiceImpl } from '@/access/analytics/AnalyticsServiceImpl';
import { endDeviceToken } from '@/access/push/registration';
import { storeLogin } from '@/access/storeLogin';
import { NativeVpnService } from '@/access/vpn/NativeVpnService';
import { clearAfterLogin } from '@/core/atLoginEnd';
import { removeSavedCache } from '@/core/cache/persister';
import { queryClient } from '@/core/cache/queryClient';
import { captureException } from '@/core/captureException';
import { toError } from '@/core/errors';
import type { AnalyticsService } from '@/core/locator/AnalyticsService';
import type { AuthService } from '@/core/locator/AuthService';
import { lazy } from '@/core/locator/lazy';
import type { ResetOptions, ServiceLocator } from '@/core/locator/ServiceLocator';
import type { VpnService } from '@/core/locator/VpnService';
import type { PermissionsService } from '@/core/permissions/PermissionsService';
import { PermissionsServiceImpl } from '@/core/permissions/PermissionsServiceImpl';
import { NativePreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import { SnackService } from '@/core/snacks/SnackService';
import { files } from '@/platform/files';

const noop = () => {};

async function step(description: string, run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (caught) {
    const error = toError(caught);
    error.message = description + error.message;
    throw error;
  }
}

/** Invoices that the customer has shared. The app that got one may read it late, so each stays until the log-out. */
async function removeSharedFiles(): Promise<void> {
  const names = await files.list();
  await Promise.all(names.filter((name) => name.endsWith('.pdf')).map(files.remove));
}

export class ServiceLocatorImpl implements ServiceLocator {
  static create = async () =>
    new ServiceLocatorImpl(await PreferencesService.create(new NativePreferenceStore()));

  resetServiceLocator: ServiceLocator['resetServiceLocator'] = noop;
  private freshPreferences?: PreferencesService;
  private reset?: Promise<void>;

  constructor(private readonly preferences: PreferencesService) {}

  getPreferencesService = () => this.preferences;
  getAuthService = lazy((): AuthService => new AuthServiceImpl(this.preferences, this.resetApp));
  getAnalyticsService = lazy((): AnalyticsService => new AnalyticsServiceImpl(this.preferences));
  getSnackService = lazy(() => new SnackService());
  getVpnService = lazy(
    (): VpnService =>
      new NativeVpnService(
        this.preferences.get('_selectedBackend') === 'atest',
        this.preferences.get('nuvelWiFi'),
        this.preferences.get('untrustedNetworkList'),
        this.preferences.get('trustedNetworksList'),
      ),
  );
  getPermissionsService = lazy((): PermissionsService => new PermissionsServiceImpl());

  /** Several refused requests may ask for a reset at once; they share it. */
  resetApp = (options?: ResetOptions): Promise<void> => {
    this.reset ??= this.runReset(options)
      .catch((error) => captureException(error))
      .finally(() => {
        this.reset = undefined;
      });
    return this.reset;
  };

  private async runReset({ isLogout, nextLogin }: ResetOptions = {}): Promise<void> {
    // Kept for another try after a failed reset: the old service has lost its access to the device's store.
    this.freshPreferences ??= await this.preferences.disableAndClear();
    const preferences = this.freshPreferences;
    this.getAuthService().disabled = true;
    if (this.preferences.get('auth')) endDeviceToken();
    await step('Error removing query client queries on logout:', () => queryClient.removeQueries());
    await step('Error clearing all connected queryClient caches:', () => queryClient.clear());
    // May fail on a full phone. The log-out goes on, as the saved cache is only ever shown to its owner.
    await removeSavedCache().catch(captureException);
    await removeSharedFiles().catch(captureException);
    await step('Error disabling AnalyticsService: ', () => {
      this.getAnalyticsService().deinit()?.catch(captureException);
    });
    await step('Error disabling VpnService: ', () => this.getVpnService().deinit(isLogout));
    await step('Error disabling PermissionsService: ', () => this.getPermissionsService().deinit());
    clearAfterLogin();
    if (nextLogin) storeLogin(preferences, nextLogin);
    this.resetServiceLocator(new ServiceLocatorImpl(preferences));
    this.resetServiceLocator = noop;
  }
}
