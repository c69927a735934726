import type {
  MobileSubscription,
  SubscriptionProductFamily,
  SubscriptionUserIds,
} from '@/api-client/services/mobile-subscription/types';
import { formatDate, hasEnd } from '@/core/dates';
import { getCustomerDisplayName } from '@/core/format/names';
import { getString } from '@/core/texts/getString';

/** The first group of plans that the subscription can change to, and the segment of its present plan. */
export const findPlans = (families: SubscriptionProductFamily[] = []) => ({
  alternative: families.find(({ subscriptions = [] }) =>
    subscriptions.some(({ isSubscribed }) => !isSubscribed),
  ),
  currentSegmentId: families.find(({ subscriptions = [] }) =>
    subscriptions.some(({ isSubscribed }) => isSubscribed),
  )?.customerSegment?.customerSegmentId,
});

/** Why the plan can't be changed. "OTHER" has no explanation to show. */
export type Obstacle = { type: 'QUARANTINE'; until?: Date } | { type: 'NOT_OWNER' } | { type: 'OTHER' };

/** A transferable hybrid subscription (part business, part private) can be changed by its user too. */
export function findObstacle(
  { roles, subscriptionType, hybrid, quarantineInfo }: MobileSubscription,
  { alternative, currentSegmentId }: ReturnType<typeof findPlans>,
): Obstacle | undefined {
  const hasChoice = alternative !== undefined && currentSegmentId !== undefined;
  if (!(hybrid?.isTransferable && hasChoice)) {
    if (!roles.includes('OWNER')) return { type: 'NOT_OWNER' };
    if (subscriptionType === 'MBB' && !hasChoice) return { type: 'OTHER' };
  }
  return quarantineInfo?.isQuarantined ? { type: 'QUARANTINE', until: quarantineInfo.expiryDate } : undefined;
}

export function describeObstacle(
  obstacle: Obstacle,
  users: SubscriptionUserIds | undefined,
): string | undefined {
  if (obstacle.type === 'NOT_OWNER') {
    const owner = users?.ownerCustomer && getCustomerDisplayName(users.ownerCustomer);
    return owner
      ? getString('change_subscription_not_possible_owner__format', { owner })
      : getString('change_subscription_not_possible_unknown_owner');
  }
  if (obstacle.type === 'QUARANTINE' && hasEnd(obstacle.until))
    return getString('change_subscription_not_possible_quarantine__format', {
      date: formatDate(obstacle.until, { format: { day: '2-digit', month: 'long' } }),
    });
  return undefined;
}
