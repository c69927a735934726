import { useHasNotificationPermission } from '@/access/push/notificationPermission';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { dismissalKeys } from '../dismissals';
import type { NotificationPermissionsCard } from '../types';

const id = dismissalKeys.notificationPermission;

/** Whether to ask for the permission to send notifications. */
export function useNotificationPermissionsCard(): NotificationPermissionsCard {
  const hasPermission = useHasNotificationPermission();
  const [isHiddenByDeveloper] = usePreference('_devHideAllowPushMessage');
  const [{ [id]: expiry }, setExpiryTimes] = usePreference('cardExpiryTimes');
  if (isHiddenByDeveloper) return { id: '', shouldHide: true, closeButtonTapped: () => {} };
  return {
    id,
    shouldHide: hasPermission === true || !isOfferedUntil(expiry),
    closeButtonTapped: () => setExpiryTimes((times) => ({ ...times, [id]: 0 })),
  };
}
