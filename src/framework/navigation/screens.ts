import type { ComponentType } from 'react';
import { developerRoutes } from '@/screens/Developer/routes';
import type { AppNavigationProp, RouteName, ScreenProps } from './types';

/** What a chunk of screens has to export: each under its route's name, and content with the props of that route. */
type Screens<Chunk> = {
  [N in keyof Chunk]: N extends RouteName
    ? ComponentType<ScreenProps<N>>
    : N extends 'BackendSelector'
      ? ComponentType<{ navigation: AppNavigationProp }>
      : N extends 'UserProperties' | 'PaymentFollower'
        ? ComponentType
        : `${N & string} is no route`;
};
const chunk = <Chunk extends Screens<Chunk>>(load: () => Promise<Chunk>) => load;
type NamesIn<Load> = Load extends () => Promise<infer Chunk> ? keyof Chunk : never;
export type LoadScreens = () => Promise<object>;

const loadFrontPage = chunk(() => import('@/screens/PersonalOverview/PersonalOverview'));
const loadLogin = chunk(() => import('@/screens/Login/screens'));
type FirstName = NamesIn<typeof loadFrontPage | typeof loadLogin>;

/** Loads a screen for each of these routes; where one lacks, it doesn't compile. */
type LoadAll<N extends PropertyKey> = () => Promise<Record<N, unknown>>;
type DeveloperName = Exclude<keyof typeof developerRoutes, FirstName>;
/** The order's stack is a navigator, not a screen. */
type LaterName = Exclude<RouteName, FirstName | DeveloperName | 'OrderSubscriptionStack'>;

const loadDeveloperScreens = chunk(
  () => import('@/screens/Developer/screens'),
) satisfies LoadAll<DeveloperName>;
/** All others come together: the bundler would put what two chunks share into the start bundle. */
export const loadLaterScreens = chunk(() => import('@/screens/later')) satisfies LoadAll<LaterName>;

const firstScreens: Record<FirstName, LoadScreens> = {
  PersonalOverview: loadFrontPage,
  BackendSelector: loadLogin,
  Intro: loadLogin,
  TestConfigInstallScreen: loadLogin,
};

/** Fetches the chunk that holds the screen of a route. */
export function loaderOf(name: string): LoadScreens {
  if (name in firstScreens) return firstScreens[name as keyof typeof firstScreens];
  return Object.hasOwn(developerRoutes, name) ? loadDeveloperScreens : loadLaterScreens;
}
