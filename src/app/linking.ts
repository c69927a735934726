import type { LinkingOptions } from '@react-navigation/native';
import {
  allNavigationScreens,
  appNavigationConfig,
  authNavigationConfig,
  deepLinkPrefix,
} from '@/framework/navigation/linking';
import { tabs } from '@/framework/navigation/tabs';
import type { AppParams } from '@/framework/navigation/types';
import { pageAddress } from '@/platform/pageAddress';
import { settings } from '@/platform/settings';
import { getInitialURL } from './getInitialURL';

const webLinks = `https://*.${settings.webDomain.replace(/^www\./, '')}`;
/** The first that fits is cut off, so the longer ones come first. */
const prefixes = [deepLinkPrefix, `${webLinks}/a/`, `${webLinks}/ruza-veltrum`, `${webLinks}/`];

const { getStateFromPath, ...address } = pageAddress(
  Object.fromEntries(tabs.map(({ name, firstRoute }) => [name, firstRoute])),
  (name) => name in allNavigationScreens || name === 'SecurityScreen' || name === 'Shop',
);

export interface LinkingState {
  /** While a step-up is pending no link is followed. */
  disableLinking: boolean;
  isAuthenticated: boolean;
}

/** Which links open the app, and where. */
export const linking = ({ disableLinking, isAuthenticated }: LinkingState): LinkingOptions<AppParams> => ({
  prefixes: disableLinking ? [] : prefixes,
  config: isAuthenticated ? appNavigationConfig : authNavigationConfig,
  getInitialURL,
  // Links that arrive later are followed by `useIncomingLinks`, on the phone as in the browser.
  subscribe: () => () => {},
  ...address,
  ...(isAuthenticated && getStateFromPath && { getStateFromPath }),
});
