import { getActionFromState } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { deepLinkPrefix } from '@/framework/navigation/linking';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { links } from '@/platform/links';
import { type LinkingState, linking, readPath } from './linking';

const toPattern = (text: string) => text.replace(/[.?]/g, '\\$&').replace('*', '[^/?#]+');

/** The path of a link, from the root: the browser would take any other for one below the page that shows. */
function pathOfLink(link: string, prefixes: readonly string[]): string | undefined {
  for (const prefix of prefixes) {
    const pattern = new RegExp(`^${toPattern(prefix)}${prefix.endsWith('/') ? '' : '(?=$|[/?#])'}`);
    if (pattern.test(link)) return link.replace(pattern, '').replace(/^\/*/, '/');
  }
  return undefined;
}

/** Follows links that reach the running app. */
export function useIncomingLinks(state: LinkingState): void {
  const follow = useEffectEvent((link: string) => {
    // What the login browser ended on: Android hands it to everybody who listens, not just to the login.
    if (link.startsWith(`${deepLinkPrefix}login/?`)) return;
    const { prefixes = [], config } = linking(state);
    const path = pathOfLink(link, prefixes);
    const target = path === undefined ? undefined : readPath()(path, config);
    const action = target && getActionFromState(target, config);
    if (action && navigationRef.isReady()) navigationRef.dispatch(action);
  });
  useEffect(() => links.subscribe((link) => follow(link)), []);
}
