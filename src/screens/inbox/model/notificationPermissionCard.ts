import {
  requestNotificationsPermission,
  useHasNotificationPermission,
} from '@/access/push/notificationPermission';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { StackItem } from '@/framework/content/types';
import { secondsNow } from '@/platform/clock';
import { permissions } from '@/platform/permissions';

interface PermissionCard {
  onActivate: () => void;
  onDismiss: () => void;
  hasShadow?: boolean;
}

export function makeNotificationPermissionCard({
  onActivate,
  onDismiss,
  hasShadow,
}: PermissionCard): StackItem {
  const title = getString('generic_activate_push');
  return makeCard({ key: 'notificationPermissionCard', onDismiss, ...(hasShadow && { shadow: 'S' }) }, [
    {
      type: 'productIconRightTitleDescription',
      key: 'header',
      props: {
        title,
        description: getString('generic_activate_push_info'),
        productIcon: 'FallbackVeltrumSpecificIcon',
      },
    },
    {
      type: 'filledButtonBlock',
      key: 'enableNotifications',
      props: { primaryTitle: title, primaryOnPress: onActivate },
    },
  ]);
}

/** The system doesn't ask again after a refusal: then its settings are opened. */
export async function allowNotifications(hadPermission: boolean | undefined): Promise<void> {
  const settings = await requestNotificationsPermission();
  if (hadPermission === false && settings?.authorizationStatus === 'denied') permissions.openSettings();
}

/** Nothing once notifications are allowed, or the user has closed the card. */
export function useNotificationPermissionCard(): StackItem | undefined {
  const hasPermission = useHasNotificationPermission();
  const [{ notificationPermission: closedAt }, setExpiryTimes] = usePreference('cardExpiryTimes');
  if (hasPermission || !isOfferedUntil(closedAt)) return undefined;

  return makeNotificationPermissionCard({
    onActivate: () => void allowNotifications(hasPermission),
    onDismiss: () => setExpiryTimes((times) => ({ ...times, notificationPermission: secondsNow() })),
  });
}
