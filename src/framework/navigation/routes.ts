import { frameworkRoutes } from './frameworkRoutes';
import type { RouteRecord } from './routeRecord';
import { screenRoutes } from './screenRoutes';

/** Every route that a logged-in user can reach; each tab's stack holds them all. */
export const routes = { ...screenRoutes, ...frameworkRoutes };

export type Routes = typeof routes;
export type RouteName = keyof Routes;

const records: Record<string, RouteRecord | undefined> = routes;

export const routeNames = Object.keys(routes) as RouteName[];
export const isRouteName = (name: string): name is RouteName => Object.hasOwn(routes, name);
/** The facts of a route, also for names that may be unknown. */
export const recordOf = (name: string): RouteRecord | undefined =>
  isRouteName(name) ? records[name] : undefined;
