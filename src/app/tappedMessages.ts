import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { openMessageLink } from '@/access/push/messageLinks';
import { getFirstTap, type Tap, useNotificationNavigation } from '@/access/push/useNotificationNavigation';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { navigationRef } from '@/framework/navigation/navigationRef';
import { deepLinkPrefix } from '@/framework/navigation/urls';

const followed = new WeakSet<Tap>();

/**
 * The screen to start on, if a tap on a message started the app. Opened like those of later taps, it would wait behind
 * all that the front page reads.
 */
export async function getTappedURL(): Promise<string | null> {
  const tap = await getFirstTap();
  if (!tap?.link.startsWith(deepLinkPrefix)) return null;
  followed.add(tap);
  return tap.link;
}

/** Opens the link of a tapped message as soon as the screens are there, unless the app has started on it. */
export function useFollowTappedMessage(): void {
  const locator = useServiceLocator();
  const tapped = useNotificationNavigation();
  const follow = useEffectEvent(() => {
    if (!tapped || followed.has(tapped) || !navigationRef.isReady()) return;
    followed.add(tapped);
    openMessageLink(locator, tapped.link);
  });
  useLayoutEffect(() => {
    if (tapped) follow();
  }, [tapped]);
  useEffect(() => navigationRef.addListener('ready', () => follow()), []);
}
