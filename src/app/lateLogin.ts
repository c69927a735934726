import { getUnfinishedLogin, runLogin } from '@/access/unfinishedLogin';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { deepLinkPrefix, getQueryParams } from '@/framework/navigation/urls';
import { finishLogin } from '@/screens/Login/finishLogin';

/** Whether a link is what the login browser ended on. It leads to no screen. */
export const isLoginAnswer = (link: string): boolean => link.startsWith(`${deepLinkPrefix}login/?`);

/**
 * Finishes a login in whose course the user came back by the app's icon, such as for a code, or closed the app. Any
 * page can send such a link, so only the answer counts that the stored login waits for.
 */
export function finishLateLogin(locator: ServiceLocator, link: string): void {
  const pending = locator.getPreferencesService().get('pendingAuthConfig');
  const isAwaited = pending !== undefined && pending.stateValue === getQueryParams(link).state;
  // Android hands the answer to everybody who listens, also while the login itself waits for it.
  if (isAwaited && !getUnfinishedLogin()) void runLogin(() => finishLogin(locator, link));
}
