import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { getQueryParams } from '@/framework/navigation/urls';

/**
 * Finishes a login with the address that the login browser ended on; without one the user closed the browser. Returns
 * whether the user is logged in.
 */
export async function finishLogin(locator: ServiceLocator, redirect = ''): Promise<boolean> {
  const { code, state, session_state, scope, error } = getQueryParams(redirect);
  if (!code && !error) return false;
  const authService = locator.getAuthService();
  if (!code || !state || !session_state || !scope) {
    await authService.finishAuthentication({ success: false, error: error || 'unknown error' });
    return false;
  }
  // A failed token exchange has been reported already.
  await authService
    .finishAuthentication({ success: true, code, state, session_state })
    .catch(() => undefined);
  // If the exchange failed, the tokens of an earlier login may still be stored.
  return locator.getPreferencesService().get('auth')?.config.stateValue === state;
}
