import { getString } from '@/core/texts/getString';
import type { OptionalItem } from '@/framework/content/types';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useCreateChangeOrderToShoppingCart } from '@/screens/shop/model/useCreateChangeOrderToShoppingCart';
import { makeHybridOfferCard } from './makeOfferCards';
import { describeObstacle, findObstacle, findPlans } from './planChange';
import type { SubscriptionOverview } from './useSubscriptionOverviewScreenDatasource';

interface PlanChange {
  isPossible: boolean;
  /** The way to another plan, or why there is none. */
  item?: OptionalItem;
  offer?: OptionalItem;
}

export function usePlanChange(overview: SubscriptionOverview): PlanChange {
  const { msisdn, subscription, alternatives, arePlansKnown, users } = overview;
  const navigation = useAppNavigation();
  const plans = findPlans(alternatives.data);
  const { alternative, currentSegmentId } = plans;
  const placeOrder = useCreateChangeOrderToShoppingCart((item) => {
    if (currentSegmentId === undefined)
      navigation.navigate('AvailableSubscriptionsScreen', { usePendingOrder: true, item });
    else {
      const params = { customerSegmentId: currentSegmentId, msisdn, pendingOrder: true, item };
      navigation.navigate('SegmentDetailsScreen', params);
    }
  });
  if (!subscription.data || !arePlansKnown) return { isPossible: false };

  const obstacle = findObstacle(subscription.data, plans);
  if (obstacle) {
    const text = describeObstacle(obstacle, users.data);
    return {
      isPossible: false,
      item: text && { type: 'disclaimerText', key: 'change_not_possible', props: { text } },
    };
  }

  const { subscriptionType, hybrid } = subscription.data;
  // The order names who uses the number.
  const userId = users.data?.user;
  const order = (type: string, segmentId?: number) => {
    if (userId) placeOrder(msisdn, userId, type, segmentId);
  };
  return {
    isPossible: true,
    item: {
      type: 'canvasButtonDynamic',
      key: 'change_plan',
      props: {
        type: 'secondary',
        alignment: 'left',
        label: getString('change_subscription_action_title'),
        disabled: !userId,
        onPress: () => order(hybrid?.isTransferable ? 'HYBRID' : subscriptionType, currentSegmentId),
      },
    },
    offer:
      hybrid?.isTransferable &&
      alternative &&
      makeHybridOfferCard(alternative, !userId, () => order(subscriptionType)),
  };
}
