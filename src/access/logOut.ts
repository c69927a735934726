import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { captureException } from './captureException';
import { endPushMessages } from './push/registration';

let running: Promise<void> | undefined;

/** Ends the login, here and at the provider. Nothing that fails on the way keeps the user logged in. */
export function logOut(locator: ServiceLocator): Promise<void> {
  running ??= run(locator).finally(() => {
    running = undefined;
  });
  return running;
}

async function run(locator: ServiceLocator) {
  const preferences = locator.getPreferencesService();
  await endPushMessages(preferences);
  try {
    const { ok, status, hasSeenWarning } = await locator.getAuthService().logout();
    if (!ok)
      captureException(new Error('Error received while logging out'), { logoutResult: { ok, status } });
    // The login screen tells of a failure, once.
    preferences.set('_lastLogoutState', { ok, status, hasSeenWarning });
  } catch (error) {
    captureException(error);
  }
  await locator.resetApp({ isLogout: true });
}
