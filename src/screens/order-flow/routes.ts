import { bool, data, number, optional, phoneNumber, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';
import type { CartItemFields } from '@/screens/shop/model/shoppingCart';

export interface OrderedSubscription {
  msisdn: string;
  userId: string;
  productId: number;
}

/**
 * The cart item that gets the chosen plan; without it, a new subscription is ordered. For an item that is already in
 * the cart, it has only the fields that don't change there.
 */
const item = optional(data<CartItemFields>());

export const orderFlowRoutes = {
  AvailableSubscriptionsScreen: {
    title: 'available_subscription_screen_title',
    trackingId: 'available_subscriptions_screen',
    path: 'order-subscription',
    params: { usePendingOrder: optional(bool), item },
    hidesParams: true,
  },
  ChangeShoppingCartItemBottomSheetScreen: {
    title: 'checkout_summary_change_title',
    presentation: 'sheet',
    trackingId: 'shopping_cart_change_items_bottom_sheet',
    params: { msisdn: text, subscriptionType: optional(text), customerSegmentId: optional(number), item },
  },
  ChangeSubscriptionDowngradeInfo: {
    title: 'ChangeSubscriptionDowngradeInfo:screen_title',
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'change_subscription_downgrade_info',
    params: {
      currentSubscriptionProductId: number,
      currentSubscriptionName: text,
      newSubscriptionProductId: number,
      newSubscriptionName: text,
      // Of the subscription that a picker is to return.
      changePendingInfo: optional(data<{ msisdn: string; userId: string }>()),
      item,
    },
  },
  CheckoutScreen: { title: 'shopping_cart_title', trackingId: 'checkout_screen' },
  FFOrderSubscriptionScreen: {
    title: 'order_subscription_screen_title',
    hasLargeTitle: false,
    trackingId: 'order_subscription_confirm',
    // Without them, what is in the cart is ordered.
    params: { changeSubscriptions: optional(data<OrderedSubscription[]>()) },
  },
  FFSelectSubscriptionScreen: {
    ...slideUp,
    title: 'select_subscription_screen_title',
    trackingId: 'select_subscription_screen',
    // The plan that is being ordered.
    params: { productId: optional(number), productName: optional(text) },
  },
  OrderSubscriptionStack: {
    presentation: 'modal',
    animation: 'slide_from_bottom',
    hasHeader: false,
    trackingId: 'Stack:Order_subscription_stack',
  },
  SearchUserScreen: {
    ...slideUp,
    title: 'search_user_screen_title',
    trackingId: 'search_user',
    // The parameters of `UserSelectionScreen`, to which this screen returns them.
    params: { excludedUserId: optional(text), msisdn: optional(text) },
  },
  SegmentDetailsScreen: {
    title: 'change_subscription_screen_title',
    trackingId: ({ customerSegmentId }) => `order_subscription_segment_${customerSegmentId}`,
    params: { customerSegmentId: number, msisdn: optional(text), pendingOrder: optional(bool), item },
  },
  SimTypeSelectionScreen: {
    ...slideUp,
    title: 'sim_type_screen_title',
    trackingId: 'sim_type_selection_screen',
  },
  TransferPhoneNumberScreen: {
    ...slideUp,
    title: 'transfer_phone_number_screen_title',
    trackingId: 'subscription_order_number_transfer',
    params: { productId: number, userId: optional(text) },
  },
  UpsaleScreen: {
    presentation: 'modal',
    animation: 'fade_from_bottom',
    hasHeader: false,
    trackingId: 'upsale_screen',
    path: 'upsale',
    params: { subject: phoneNumber, poid: number },
  },
} as const satisfies RouteRecords;
