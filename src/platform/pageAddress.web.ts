import { findFocusedRoute, getPathFromState, getStateFromPath } from '@react-navigation/native';
import type { PageAddress } from './pageAddress';

type State = NonNullable<ReturnType<typeof getStateFromPath>>;

const keyPrefix = 'page:';

/** The names of the open routes, from the outermost to the one in view. */
function openNames(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...openNames(route.state as State | undefined)] : [];
}

function readParams(key: string | null): object | undefined {
  try {
    return JSON.parse(sessionStorage.getItem(`${keyPrefix}${key}`) ?? '') ?? undefined;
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
  isLinked: (name: string) => boolean,
): PageAddress {
  return {
    getPathFromState(state, options) {
      const focused = findFocusedRoute(state);
      const names = openNames(state as State);
      const [tab = ''] = names;
      if (!focused || !firstRoutes[tab] || isLinked(focused.name)) return getPathFromState(state, options);
      const key = 'key' in focused ? String(focused.key) : focused.name;
      sessionStorage.setItem(`${keyPrefix}${key}`, JSON.stringify(focused.params ?? null));
      return `/${names.join('/')}?at=${encodeURIComponent(key)}`;
    },
    getStateFromPath(path, options) {
      const { pathname, searchParams } = new URL(path, location.origin);
      const [tab = '', ...names] = pathname.slice(1).split('/');
      const firstRoute = firstRoutes[tab];
      if (!firstRoute || !names.length) return getStateFromPath(path, options);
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
  for (const key of Object.keys(sessionStorage))
    if (key.startsWith(keyPrefix)) sessionStorage.removeItem(key);
}
