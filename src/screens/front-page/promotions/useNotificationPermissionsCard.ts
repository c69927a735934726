import { useHasNotificationPermission } from '@/access/push/notificationPermission';
import { useDismissals } from '@/core/preferences/useDismissals';
import { usePreference } from '@/core/preferences/usePreference';
import { dismissalKeys } from '../dismissals';
import type { NotificationPermissionsCard } from '../types';

const id = dismissalKeys.notificationPermission;

/** Whether to ask for the permission to send notifications. */
export function useNotificationPermissionsCard(): NotificationPermissionsCard {
  const hasPermission = useHasNotificationPermission();
  const [isHiddenByDeveloper] = usePreference('_devHideAllowPushMessage');
  const { isDismissed, dismiss } = useDismissals();
  if (isHiddenByDeveloper) return { id: '', shouldHide: true, closeButtonTapped: () => {} };
  return {
    id,
    shouldHide: hasPermission === true || isDismissed(id),
    closeButtonTapped: () => dismiss(id),
  };
}
