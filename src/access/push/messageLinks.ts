import { getStateFromPath } from '@react-navigation/native';
import { isAuthenticated } from '@/access/isAuthenticated';
import { captureException } from '@/core/captureException';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { linkOpenerInternal } from '@/framework/navigation/linkOpener';
import { authNavigationConfig, deepLinkPrefix } from '@/framework/navigation/linkPaths';
import { getTrackingIdentifierForRouteFromRef } from '@/framework/navigation/navigationRef';
import { getMessageCustomer } from './messageStore';

/** Where a message leads that was tapped while logged out, and whose message it was. */
let waiting: { link: string; customer: Promise<string | undefined> } | undefined;

const isLoggedIn = (locator: ServiceLocator) => {
  const preferences = locator.getPreferencesService();
  return isAuthenticated(preferences.get('auth'), preferences.get('authScopesInfo'));
};

const needsLogin = (link: string) =>
  link.startsWith(deepLinkPrefix) &&
  !getStateFromPath(link.slice(deepLinkPrefix.length), authNavigationConfig);

function reportUnknown(error: unknown): undefined {
  captureException(error);
}

const open = (locator: ServiceLocator, link: string) =>
  linkOpenerInternal({
    locator,
    snackService: locator.getSnackService(),
    pageName: getTrackingIdentifierForRouteFromRef(),
    link,
  });

/** Opens where a tapped message leads; a screen behind the login opens after it. */
export function openMessageLink(locator: ServiceLocator, link: string): void {
  if (isLoggedIn(locator) || !needsLogin(link)) open(locator, link);
  else waiting = { link, customer: getMessageCustomer().catch(reportUnknown) };
}

/** After a login. Somebody else's message leads nowhere for this customer. */
export async function openWaitingMessageLink(locator: ServiceLocator, customer?: string): Promise<void> {
  const held = waiting;
  waiting = undefined;
  if (!held) return;
  const owner = await held.customer;
  if (!owner || owner === customer) open(locator, held.link);
}
