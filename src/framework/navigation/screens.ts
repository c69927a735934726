import type { ComponentType } from 'react';
import { developerRoutes } from '@/screens/developer/routes';
import type { RouteName, ScreenProps } from './types';

export type LoadScreens = () => Promise<object>;
/** Loads a screen for each of these routes, under its name; where one lacks, it doesn't compile. */
type LoadAll<N extends RouteName> = () => Promise<{ [Name in N]: ComponentType<ScreenProps<Name>> }>;

type LoginName = 'Intro' | 'TestConfigInstallScreen';
type DeveloperName = Exclude<keyof typeof developerRoutes, LoginName>;
/** The order's stack is a navigator, not a screen. */
type LaterName = Exclude<
  RouteName,
  'PersonalOverview' | LoginName | DeveloperName | 'OrderSubscriptionStack'
>;

const loadFrontPage: LoadAll<'PersonalOverview'> = () => import('@/screens/front-page/PersonalOverview');
const loadLogin: LoadAll<LoginName> = () => import('@/screens/login/screens');
const loadDeveloperScreens: LoadAll<DeveloperName> = () => import('@/screens/developer/screens');
/** All others come together: the bundler would put what two chunks share into the start bundle. */
export const loadLaterScreens = (() => import('@/screens/later')) satisfies LoadAll<LaterName>;

const firstScreens: Record<string, LoadScreens> = {
  PersonalOverview: loadFrontPage,
  BackendSelector: loadLogin,
  Intro: loadLogin,
  TestConfigInstallScreen: loadLogin,
} satisfies Record<'PersonalOverview' | 'BackendSelector' | LoginName, LoadScreens>;

/** Fetches the chunk that holds the screen of a route. */
export const loaderOf = (name: string): LoadScreens =>
  firstScreens[name] ?? (Object.hasOwn(developerRoutes, name) ? loadDeveloperScreens : loadLaterScreens);
