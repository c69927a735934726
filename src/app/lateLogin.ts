import { finishLogin } from '@/access/finishLogin';
import { getUnfinishedLogin, runLogin } from '@/access/unfinishedLogin';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { deepLinkPrefix, getQueryParams } from '@/framework/navigation/urls';

/** Whether a link is the provider's answer to a login. It leads to no screen. */
export const isLoginAnswer = (link: string): boolean => link.startsWith(`${deepLinkPrefix}login/?`);

/**
 * Finishes a login whose answer comes as a link, because the user left the browser for a while, for example to look up
 * a code, or closed the app. Any page can send such a link, so it counts only with the `state` of the stored login.
 */
export function finishLateLogin(locator: ServiceLocator, link: string): void {
  const pending = locator.getPreferencesService().get('pendingAuthConfig');
  const isAwaited = pending !== undefined && pending.stateValue === getQueryParams(link).state;
  // Android reports the link here also when the login itself receives it.
  if (isAwaited && !getUnfinishedLogin()) void runLogin(() => finishLogin(locator, link));
}
