import { useGetContactDetailsWithBelmoIdFromHeader } from '@/api-client';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import type { OrderSummaryItem } from './makeOrderLines';
import type { OrderItem } from './orderRequest';
import { trackOrderedSubscriptions } from './trackOrderedSubscriptions';

interface FinishedOrder {
  items: readonly OrderItem[];
  lines: readonly OrderSummaryItem[];
  isCorporate: boolean;
  isFromCart: boolean;
}

/** Tracks an order, removes its items from the cart and returns what the feedback screen shows. */
export function useFinishOrder() {
  const contactDetails = useGetContactDetailsWithBelmoIdFromHeader();
  const { dispatcher } = useShoppingCartState();
  const analyticsService = useAnalyticsService();

  return ({ items, lines, isCorporate, isFromCart }: FinishedOrder): FeedbackScreenParams => {
    trackOrderedSubscriptions(analyticsService, lines, isCorporate);
    if (isFromCart)
      for (const { newSubscriptionProductId: prodId, msisdn } of items)
        dispatcher({ type: 'REMOVE_ITEM', prodId, msisdn });
    const [first] = items;
    const email = contactDetails.data?.emailAddress;
    return {
      description: email
        ? getString('order_subscription_confirmation_success_screen_description_with_email__format', {
            email,
          })
        : getString('order_subscription_confirmation_success_screen_description'),
      orderAnalytics: first && {
        order_category: 'mobile_subscription',
        order_id: String(first.newSubscriptionProductId),
        new_product_name: first.newSubscriptionName ?? lines[0]?.newSubscriptionName,
        order_type: first.type === 'change' ? 'change' : 'new',
      },
    };
  };
}
