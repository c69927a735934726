import { useEffect, useState } from 'react';
import { captureException } from '@/core/captureException';
import { messaging } from '@/platform/messaging';
import type { DeliveredMessage } from '@/platform/types';
import { handleRemoteMessage, keepShownMessage } from './handleRemoteMessage';
import { getDeepLinkOrURL } from './pushData';

/** A tap on a message. Each is an object of its own, as the next one may have the same link. */
export interface Tap {
  link: string;
}

let firstTap: Promise<Tap | undefined> | undefined;
/** The tap on a message that started the app, if one did. */
export const getFirstTap = () => firstTap;

/** Receives messages while the app runs. Gives the last tap on one. */
export function useNotificationNavigation(): Tap | undefined {
  const [tapped, setTapped] = useState<Tap>();
  useEffect(() => {
    const follow = async (message: DeliveredMessage) => {
      await keepShownMessage(message).catch(captureException);
      const tap = { link: getDeepLinkOrURL(message.data) };
      setTapped(tap);
      return tap;
    };
    const stopTaps = messaging.onNotificationOpenedApp((message) => void follow(message));
    const stopArrivals = messaging.onMessage((message) => {
      handleRemoteMessage(message).catch(captureException);
    });
    firstTap = messaging.getInitialNotification().then(
      (message) => (message ? follow(message) : undefined),
      (error) => void captureException(error),
    );
    return () => {
      stopTaps();
      stopArrivals();
    };
  }, []);
  return tapped;
}
