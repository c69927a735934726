import { useEffect } from 'react';
import { captureException } from '@/core/captureException';
import { useAppState } from '@/core/useAppState';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { notifications } from '@/platform/notifications';
import type { AppStateStatus, NotificationSettings } from '@/platform/types';

const hasPermission$ = valueHolder<boolean | undefined>(undefined);

function keep(settings: NotificationSettings): NotificationSettings {
  const status = settings.authorizationStatus;
  const isGranted = status === 'authorized' || status === 'provisional';
  hasPermission$.set(status === 'notDetermined' ? undefined : isGranted);
  return settings;
}

const readPermission = () =>
  notifications.getSettings().then(keep, (error) => {
    captureException(new Error('Failed to get notification settings'), { error });
  });

const onAppState = (state: AppStateStatus) => {
  if (state === 'active') void readPermission();
};

/** `undefined` until the user has been asked. */
export function useHasNotificationPermission(): boolean | undefined {
  useEffect(() => void readPermission(), []);
  useAppState(onAppState);
  return useObservable(hasPermission$);
}

/** Asks for the permission unless it is granted already, and gives the resulting settings. Never rejects. */
export async function requestNotificationsPermission(): Promise<NotificationSettings | undefined> {
  try {
    const settings = keep(await notifications.getSettings());
    if (hasPermission$.get()) return settings;
    return keep(
      await notifications.requestPermission({ alert: true, badge: true, sound: true, provisional: false }),
    );
  } catch (error) {
    captureException(new Error('Failed to request notification permission:'), { error });
    return undefined;
  }
}
