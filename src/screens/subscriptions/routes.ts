import { bool, number, oneOf, optional, phoneNumber, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';

const simType = oneOf('MAIN', 'TWIN', 'DATACARD1');

export const subscriptionsRoutes = {
  ActivateSimCardScreen: {
    title: 'sim_activate_title',
    trackingId: 'sim_activate',
    params: { msisdn: text, simMsisdn: optional(text), codeInit: optional(text) },
  },
  AllSimsOverviewScreen: {
    title: 'AllSimCardsScreen:title',
    trackingId: 'all_sims_overview',
    params: { msisdn: text },
  },
  AllSubscriptionSimsOverviewScreen: {
    title: 'SimCardOverviewScreen:title',
    trackingId: 'all_subscription_sim_cards_overview',
    params: { msisdn: text },
  },
  BlockedSimCardOptions: {
    title: 'sim_blocked_title',
    trackingId: 'sim_block_overview',
    params: { msisdn: text, simMsisdn: optional(text) },
  },
  BlockSimCardScreen: {
    title: 'sim_block_title',
    trackingId: 'sim_block',
    params: { simMsisdn: text, codeInit: optional(text) },
  },
  CallCircleScreen: {
    title: 'CallCircleScreen:screen_title',
    trackingId: 'call_circle',
    params: { msisdn: text },
  },
  CancelSimScreen: {
    title: 'sim_cancel_title',
    trackingId: 'sim_cancel',
    params: { msisdn: text, inventoryProductId: optional(number) },
  },
  ChangeSimNameScreen: {
    title: 'sim_change_name_title',
    trackingId: 'sim_change_name',
    params: { simMsisdn: text },
  },
  ChangeTwinSettingsScreen: {
    title: 'sim_update_twin_title',
    trackingId: 'sim_twin_config',
    params: { simMsisdn: text, msisdn: optional(text) },
  },
  ChangeUserScreen: {
    title: 'change_user_screen_title',
    hasLargeTitle: false,
    trackingId: 'subscription_change_user',
    params: { msisdn: text, selectedUserId: optional(text) },
  },
  ChooseSimCardTypeOrderScreen: {
    title: 'sim_order_title',
    trackingId: 'sim_order_choose_type',
    params: { msisdn: text, productId: number, newSimType: simType },
  },
  ChooseSimCardTypeReplace: {
    title: 'sim_replace_title',
    trackingId: 'sim_replace_choose_type',
    params: { msisdn: optional(text), simMsisdn: optional(text) },
  },
  ESimActivationOverviewScreen: {
    title: 'esim_overview_activate_screen_title',
    trackingId: 'e_sim_activation_overview_screen',
    params: { iccId: text, msisdn: text },
  },
  ESimActivationScreen: {
    title: 'esim_overview_activate_screen_title',
    trackingId: 'e_sim_activation_screen',
    params: { iccId: text, msisdn: text, type: oneOf('download', 'qr') },
  },
  Family: { title: 'family_screen_title', trackingId: 'family' },
  OrderSimCardScreen: {
    title: 'sim_order_title',
    hasLargeTitle: false,
    trackingId: 'sim_order_confirm',
    params: { msisdn: text, productId: number, newSimSupport: oneOf('DEFAULT', 'ESIM'), newSimType: simType },
  },
  PortingSimStatusScreen: {
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'porting_sim_status_screen',
    params: {
      msisdn: text,
      iccId: text,
      isESim: bool,
      status: optional(text),
      type: optional(oneOf('MAIN_SIM', 'TWIN_SIM', 'DATA_SIM')),
      dateString: optional(text),
      timeString: optional(text),
    },
  },
  QRCodeActivationScreen: {
    ...slideUp,
    title: 'sim_activate_qr_screen_title',
    trackingId: 'sim_activate_qr',
    params: { iccId: text, msisdn: text },
  },
  RegisterUserScreen: {
    title: 'register_as_user_title',
    trackingId: 'register_as_user',
  },
  RemoveFromCallCircleScreen: {
    title: 'prepaid_call_circle_remove_screen_title',
    trackingId: 'call_circle_remove',
    params: { msisdn: text, numberToRemove: text },
  },
  ReplaceSimCardScreen: {
    title: 'sim_replace_title',
    hasLargeTitle: false,
    trackingId: 'sim_replace_confirm',
    params: { msisdn: text, newSimSupport: oneOf('DEFAULT', 'ESIM') },
  },
  SelectionSubscriptionScreen: {
    ...slideUp,
    title: 'choose_subscription_title',
    trackingId: 'choose_subscription',
    path: 'change-subscription/:msisdn',
    params: {
      msisdn: optional(text),
      showOnlySubscriptionsWhich: optional(oneOf('hasDataPackages', 'hasInvoiceControl')),
    },
  },
  SimCardOfferScreen: { title: 'sim_order_title', trackingId: 'sim_order', params: { msisdn: text } },
  SimCardOverviewScreen: {
    title: 'generic_sim_card',
    trackingId: 'sim_details',
    params: { msisdn: text, iccId: text, simMsisdn: text },
  },
  SubscriptionOverview: {
    title: 'subscription_overview_title',
    trackingId: 'subscription_overview',
    path: 'subscription-summary/:msisdn',
    params: { msisdn: phoneNumber, recentlyOrderedServiceProductID: optional(number) },
  },
  UnblockSimCardScreen: {
    title: 'sim_blocked_resolve_unblock',
    trackingId: 'sim_unblock',
    params: { msisdn: text, simMsisdn: optional(text), codeInit: optional(text) },
  },
  UserSelectionScreen: {
    ...slideUp,
    title: 'select_user_screen_title',
    trackingId: 'subscription_change_user_select',
    // `msisdn` is the number that gets another user; it is missing when an order opens the screen.
    params: { excludedUserId: optional(text), msisdn: optional(text) },
  },
} as const satisfies RouteRecords;
