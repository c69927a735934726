import { captureException } from '@/core/captureException';
import type { AuthService } from '@/core/locator/AuthService';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { endPushMessages } from './push/registration';

let running: Promise<void> | undefined;

/** Ends the login, here and at the provider. Nothing that fails on the way keeps the user logged in. */
export function logOut(locator: ServiceLocator): Promise<void> {
  running ??= run(locator).finally(() => {
    running = undefined;
  });
  return running;
}

async function endAtProvider(auth: AuthService) {
  try {
    const { ok, status, hasSeenWarning } = await auth.logout();
    if (!ok)
      captureException(new Error('Error received while logging out'), { logoutResult: { ok, status } });
    return { ok, status, hasSeenWarning };
  } catch (error) {
    captureException(error);
    // Without an answer the provider's session may still be open.
    return { ok: false, status: 0, hasSeenWarning: false };
  }
}

async function run(locator: ServiceLocator) {
  const preferences = locator.getPreferencesService();
  await endPushMessages(preferences);
  const outcome = await endAtProvider(locator.getAuthService());
  // The login screen tells of a failure, once.
  preferences.set('_lastLogoutState', outcome);
  await locator.resetApp({ isLogout: true });
}
