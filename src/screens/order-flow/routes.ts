import { defineRoutes, slideUp } from '@/framework/navigation/routeRecord';

export const orderFlowRoutes = defineRoutes({
  AvailableSubscriptionsScreen: {
    title: 'available_subscription_screen_title',
    trackingId: 'available_subscriptions_screen',
    path: 'order-subscription',
  },
  ChangeShoppingCartItemBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'shopping_cart_change_items_bottom_sheet',
  },
  ChangeSubscriptionDowngradeInfo: {
    title: 'ChangeSubscriptionDowngradeInfo:screen_title',
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'change_subscription_downgrade_info',
  },
  CheckoutScreen: { title: 'shopping_cart_title', trackingId: 'checkout_screen' },
  FFOrderSubscriptionScreen: {
    title: 'order_subscription_screen_title',
    hasLargeTitle: false,
    trackingId: 'order_subscription_confirm',
  },
  FFSelectSubscriptionScreen: {
    ...slideUp,
    title: 'select_subscription_screen_title',
    trackingId: 'select_subscription_screen',
  },
  OrderSubscriptionStack: {
    presentation: 'modal',
    animation: 'slide_from_bottom',
    hasHeader: false,
    trackingId: 'Stack:Order_subscription_stack',
  },
  SearchUserScreen: { ...slideUp, title: 'search_user_screen_title', trackingId: 'search_user' },
  SegmentDetailsScreen: {
    title: 'change_subscription_screen_title',
    trackingId: 'order_subscription_segment_',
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
  },
  UpsaleScreen: {
    presentation: 'modal',
    animation: 'fade_from_bottom',
    hasHeader: false,
    trackingId: 'upsale_screen',
    path: 'upsale',
  },
});
