import { defineRoutes, slideUp } from '@/framework/navigation/routeRecord';

export const subscriptionsRoutes = defineRoutes({
  ActivateSimCardScreen: { title: 'sim_activate_title', trackingId: 'sim_activate' },
  AllSimsOverviewScreen: { title: 'AllSimCardsScreen:title', trackingId: 'all_sims_overview' },
  AllSubscriptionSimsOverviewScreen: {
    title: 'SimCardOverviewScreen:title',
    trackingId: 'all_subscription_sim_cards_overview',
  },
  BlockedSimCardOptions: { title: 'sim_blocked_title', trackingId: 'sim_block_overview' },
  BlockSimCardScreen: { title: 'sim_block_title', trackingId: 'sim_block' },
  CallCircleScreen: { title: 'CallCircleScreen:screen_title', trackingId: 'call_circle' },
  CancelSimScreen: { title: 'sim_cancel_title', trackingId: 'sim_cancel' },
  ChangeSimNameScreen: { title: 'sim_change_name_title', trackingId: 'sim_change_name' },
  ChangeTwinSettingsScreen: { title: 'sim_update_twin_title', trackingId: 'sim_twin_config' },
  ChangeUserScreen: {
    title: 'change_user_screen_title',
    hasLargeTitle: false,
    trackingId: 'subscription_change_user',
  },
  ChooseSimCardTypeOrderScreen: { title: 'sim_order_title', trackingId: 'sim_order_choose_type' },
  ChooseSimCardTypeReplace: { title: 'sim_replace_title', trackingId: 'sim_replace_choose_type' },
  ESimActivationOverviewScreen: {
    title: 'esim_overview_activate_screen_title',
    trackingId: 'e_sim_activation_overview_screen',
  },
  ESimActivationScreen: {
    title: 'esim_overview_activate_screen_title',
    trackingId: 'e_sim_activation_screen',
  },
  Family: { title: 'family_screen_title', trackingId: 'family' },
  OrderSimCardScreen: { title: 'sim_order_title', hasLargeTitle: false, trackingId: 'sim_order_confirm' },
  PortingSimStatusScreen: {
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'porting_sim_status_screen',
  },
  QRCodeActivationScreen: {
    ...slideUp,
    title: 'sim_activate_qr_screen_title',
    trackingId: 'sim_activate_qr',
  },
  RegisterUserScreen: { title: 'register_as_user_title', trackingId: 'register_as_user' },
  RemoveFromCallCircleScreen: {
    title: 'prepaid_call_circle_remove_screen_title',
    trackingId: 'call_circle_remove',
  },
  ReplaceSimCardScreen: {
    title: 'sim_replace_title',
    hasLargeTitle: false,
    trackingId: 'sim_replace_confirm',
  },
  SelectionSubscriptionScreen: {
    ...slideUp,
    title: 'choose_subscription_title',
    trackingId: 'choose_subscription',
    path: 'change-subscription/:msisdn',
  },
  SimCardOfferScreen: { title: 'sim_order_title', trackingId: 'sim_order' },
  SimCardOverviewScreen: { title: 'generic_sim_card', trackingId: 'sim_details' },
  SubscriptionOverview: {
    title: 'subscription_overview_title',
    trackingId: 'subscription_overview',
    path: 'subscription-summary/:msisdn',
  },
  UnblockSimCardScreen: { title: 'sim_blocked_resolve_unblock', trackingId: 'sim_unblock' },
  UserSelectionScreen: {
    ...slideUp,
    title: 'select_user_screen_title',
    trackingId: 'subscription_change_user_select',
  },
});
