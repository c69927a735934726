import { getActionFromState } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/core/captureException';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { links } from '@/platform/links';
import { finishLateLogin, isLoginAnswer } from './lateLogin';
import { type LinkingState, linking, readPath } from './linking';

const toPattern = (text: string) => text.replace(/[.?]/g, '\\$&').replace('*', '[^/?#]+');

/** The path of a link, with a slash in front: without it, the browser would add the path to that of the open page. */
function pathOfLink(link: string, prefixes: readonly string[]): string | undefined {
  for (const prefix of prefixes) {
    const pattern = new RegExp(`^${toPattern(prefix)}${prefix.endsWith('/') ? '' : '(?=$|[/?#])'}`);
    if (pattern.test(link)) return link.replace(pattern, '').replace(/^\/*/, '/');
  }
  return undefined;
}

/** Follows links that reach the running app. The one that started the app is opened by `linking`. */
export function useIncomingLinks(state: LinkingState): void {
  const locator = useServiceLocator();
  const follow = useEffectEvent((link: string) => {
    if (isLoginAnswer(link)) return finishLateLogin(locator, link);
    const { prefixes = [], config } = linking(state);
    const path = pathOfLink(link, prefixes);
    const target = path === undefined ? undefined : readPath(path, config);
    const action = target && getActionFromState(target, config);
    if (action && navigationRef.isReady()) navigationRef.dispatch(action);
  });
  useEffect(() => links.subscribe((link) => follow(link)), []);
  useEffect(() => {
    links.getInitial().then((link) => {
      if (link && isLoginAnswer(link)) finishLateLogin(locator, link);
    }, captureException);
  }, [locator]);
}
