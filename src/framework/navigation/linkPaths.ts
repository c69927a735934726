import type { LinkingOptions, PathConfigMap } from '@react-navigation/native';
import { recordOf, routeNames } from './routes';
import type { AppParams, AppStackParams, RouteName } from './types';

export { deepLinkPrefix } from './urls';

/** The paths of all routes that links lead to. */
export const allNavigationScreens: { readonly [N in RouteName]?: string } = Object.fromEntries(
  routeNames.flatMap((name) => {
    const path = recordOf(name)?.path;
    return path === undefined ? [] : [[name, path]];
  }),
);

/** The security tab finds its variant out by itself. A value of "undefined" keeps it out of the address. */
const securityScreen = { path: '', stringify: { screenVariant: () => 'undefined' } };

type Config = NonNullable<LinkingOptions<AppParams>['config']>;
const screens: PathConfigMap<AppStackParams> = allNavigationScreens;

/** While logged in. Each tab offers every path below its own; links to invoices open in the first tab too. */
export const appNavigationConfig: Config = {
  screens: {
    MainStack: { path: '', initialRouteName: 'PersonalOverview', screens },
    SecurityStack: {
      path: 'security',
      initialRouteName: 'SecurityScreen',
      screens: { SecurityScreen: securityScreen, ...screens },
    },
    ShopStack: { path: 'shop', initialRouteName: 'Shop', screens: { Shop: '', ...screens } },
  },
};

/** While logged out. Without a first route, a link that starts the app would open a screen with no way back. */
export const authNavigationConfig: Config = {
  initialRouteName: 'Intro',
  screens: { TestConfigInstallScreen: '/testconfig/:payload', Intro: 'login/' },
};
