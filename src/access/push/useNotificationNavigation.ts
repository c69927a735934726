import { useEffect, useState } from 'react';
import { captureException } from '@/core/captureException';
import { messaging } from '@/platform/messaging';
import type { DeliveredMessage } from '@/platform/types';
import { handleRemoteMessage, keepShownMessage } from './handleRemoteMessage';
import { getDeepLinkOrURL } from './pushData';

/** Receives messages while the app runs. Gives the link of the last tapped one, in a new object for each tap. */
export function useNotificationNavigation(): { link: string } | undefined {
  const [tapped, setTapped] = useState<{ link: string }>();
  useEffect(() => {
    const follow = async (message: DeliveredMessage) => {
      await keepShownMessage(message).catch(captureException);
      setTapped({ link: getDeepLinkOrURL(message.data) });
    };
    const stopTaps = messaging.onNotificationOpenedApp((message) => void follow(message));
    const stopArrivals = messaging.onMessage((message) => {
      handleRemoteMessage(message).catch(captureException);
    });
    messaging
      .getInitialNotification()
      .then((message) => message && follow(message))
      .catch(captureException);
    return () => {
      stopTaps();
      stopArrivals();
    };
  }, []);
  return tapped;
}
