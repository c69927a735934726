import { findFocusedRoute, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import {
  allNavigationScreens,
  appNavigationConfig,
  authNavigationConfig,
  deepLinkPrefix,
} from '@/framework/navigation/linkPaths';
import { recordOf } from '@/framework/navigation/routes';
import { tabs } from '@/framework/navigation/tabs';
import type { AppParams } from '@/framework/navigation/types';
import { pageAddress } from '@/platform/pageAddress';
import { settings } from '@/platform/settings';
import { getInitialURL } from './getInitialURL';
import { getTappedURL } from './tappedMessages';

const webLinks = `https://*.${settings.webDomain.replace(/^www\./, '')}`;
/** The first matching prefix is removed, so the longer ones come first. */
const prefixes = [deepLinkPrefix, `${webLinks}/a/`, `${webLinks}/ruza-veltrum`, `${webLinks}/`];

/**
 * Whether a screen's address in the browser is the link to it. No links lead into the tab of invoices, where addresses hold
 * the names of the screens instead.
 */
function hasPublicAddress(name: string, tab: string): boolean {
  if (!(tab in appNavigationConfig.screens)) return false;
  if (name in allNavigationScreens) return !recordOf(name)?.hidesParams;
  return name === 'SecurityScreen' || name === 'Shop';
}

const address = pageAddress(
  Object.fromEntries(tabs.map(({ name, firstRoute }) => [name, firstRoute])),
  hasPublicAddress,
  (name) => !recordOf(name)?.forgetsParams,
);

type PathConfig = Parameters<typeof getStateFromPath>[1];

/** Where a path leads. The route keeps the path as its address, unless its parameters must stay hidden. */
export function readPath(path: string, config: PathConfig, read = getStateFromPath) {
  // What follows a "#" is a place on a web page. A plus sign would become a blank: "+47", "name+app@…".
  const state = read(path.replace(/#.*/s, '').replaceAll('+', '%2B'), config);
  const route = state && findFocusedRoute(state);
  if (route && recordOf(route.name)?.hidesParams) delete route.path;
  return state;
}

export interface LinkingState {
  /** While a step-up is pending no link is followed. */
  disableLinking: boolean;
  isAuthenticated: boolean;
}

/** Which links open the app, and where. */
export const linking = ({ disableLinking, isAuthenticated }: LinkingState): LinkingOptions<AppParams> => ({
  prefixes: disableLinking ? [] : prefixes,
  config: isAuthenticated ? appNavigationConfig : authNavigationConfig,
  // While logged out, the link of a tapped message waits for the login (`openMessageLink`). Any other link to a page behind
  // the login is lost.
  getInitialURL: async () => (await getInitialURL()) ?? (isAuthenticated ? getTappedURL() : null),
  // Links that arrive later are followed by `useIncomingLinks`, on the phone as in the browser.
  subscribe: () => () => {},
  ...address,
  getStateFromPath: (path, config) =>
    readPath(path, config, isAuthenticated ? address.getStateFromPath : undefined),
});
