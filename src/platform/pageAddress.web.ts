import { findFocusedRoute, getPathFromState, getStateFromPath } from '@react-navigation/native';
import { browserStore } from './browserStore';
import { localTexts } from './localTexts';
import type { PageAddress } from './pageAddress';

type State = NonNullable<ReturnType<typeof getStateFromPath>>;

/** The parameters of open pages, by the keys of their routes. */
const pages = localTexts('page:', browserStore('sessionStorage'));

/** The names of the open routes, from the outermost to the one in view. */
function openNames(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...openNames(route.state as State | undefined)] : [];
}

function readParams(key: string | null): object | undefined {
  try {
    return JSON.parse(pages.get(`${key}`) ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Lets the browser's reload, back and forward work on screens that no link leads to. Their address tells names only;
 * their parameters (phone numbers, codes) stay in the browser's tab, so that nobody can make them up in a link.
 */
export function pageAddress(
  firstRoutes: Record<string, string>,
  isLinked: (name: string, tab: string) => boolean,
  mayStoreParams: (name: string) => boolean,
): PageAddress {
  const [home = ''] = Object.keys(firstRoutes);
  return {
    getPathFromState(state, options) {
      const focused = findFocusedRoute(state);
      const names = openNames(state as State);
      const [tab = ''] = names;
      if (!focused || !firstRoutes[tab] || isLinked(focused.name, tab))
        return getPathFromState(state, options);
      const path = `/${names.join('/')}`;
      // Without a key, the address is for a link to a screen that isn't open yet.
      if (!('key' in focused) || !focused.params || !mayStoreParams(focused.name)) return path;
      pages.set(String(focused.key), JSON.stringify(focused.params));
      return `${path}?at=${encodeURIComponent(String(focused.key))}`;
    },
    getStateFromPath(path, options) {
      // Most starts: no need to look through the paths of all screens.
      if (path === '/') return { routes: [{ name: home }] };
      const { pathname, searchParams } = new URL(path, location.origin);
      const [tab = '', ...names] = pathname.slice(1).split('/');
      const firstRoute = firstRoutes[tab];
      if (!firstRoute) return getStateFromPath(path, options);
      if (!names.length) return { routes: [{ name: tab }] };
      const params = readParams(searchParams.get('at'));
      const inner = names.reduceRight<State | undefined>(
        (state, name) => ({ routes: [state ? { name, state } : { name, params, path }] }),
        undefined,
      );
      const routes = inner?.routes ?? [];
      return {
        routes: [
          {
            name: tab,
            state: { routes: names[0] === firstRoute ? routes : [{ name: firstRoute }, ...routes] },
          },
        ],
      };
    },
  };
}

/** The next person to log in finds nothing of the last one. */
export function forgetPageAddresses() {
  for (const key of pages.keys()) pages.remove(key);
}

/** After a change of customer the address may still name a number of the one before. */
export function leavePages() {
  forgetPageAddresses();
  window.history.replaceState(null, '', '/');
}
