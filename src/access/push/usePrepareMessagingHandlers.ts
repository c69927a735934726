import { useEffect } from 'react';
import { captureException } from '@/core/captureException';
import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { messageChannel } from '@/platform/messageChannel';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';
import type { NotificationEvent } from '@/platform/types';
import { handleEventMessage } from './handleRemoteMessage';
import { openMessageLink } from './messageLinks';
import { useHasNotificationPermission } from './notificationPermission';
import { getDeepLinkOrURL } from './pushData';
import { untilTokenEnded } from './registration';

const topic = 'remote_notifications';
const channel = {
  id: messageChannel,
  name: 'Messages from Veltrum',
  description: 'Messsages relevant to your subscription such as bill reminders',
  importance: 'high',
} as const;

const reportFailure = (error: unknown) =>
  captureException(new Error('Failed to initialize Firebase messaging'), { error });

async function subscribe() {
  await untilTokenEnded();
  if (!messaging.isDeviceRegistered()) await messaging.registerDevice();
  if (messaging.isDeviceRegistered()) await messaging.subscribeToTopic(topic);
}

/** Runs again after each log-out, since a new token has no topics. */
function setUpMessaging() {
  // Nothing shows without the channel, so it doesn't wait for the messaging service.
  notifications.createChannel(channel).catch(reportFailure);
  subscribe().catch(reportFailure);
}

/** Receives messages once the user allows them, and follows the taps on those that the app itself shows. */
export function usePrepareMessagingHandlers(serviceLocator: ServiceLocator): void {
  const hasPermission = useHasNotificationPermission();
  useEffect(() => {
    if (hasPermission) setUpMessaging();
  }, [hasPermission]);

  useEffect(() => {
    const onEvent = async ({ type, notification }: NotificationEvent) => {
      await handleEventMessage(notification).catch(captureException);
      if (type === 'press') openMessageLink(serviceLocator, getDeepLinkOrURL(notification?.data));
    };
    notifications.onBackgroundEvent(onEvent);
    return notifications.onForegroundEvent((event) => void onEvent(event));
  }, [serviceLocator]);
}
