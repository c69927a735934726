import { defineRoutes, slideUp } from '@/framework/navigation/routeRecord';

export const invoicesRoutes = defineRoutes({
  BalanceDisclaimerScreen: {
    ...slideUp,
    title: 'balance_disclaimer_screen_title',
    trackingId: 'balance_disclaimer',
  },
  CostDistributionRulesScreen: {
    title: 'CostDistributionRulesScreen:screen_title',
    trackingId: 'cost_distribution_rules',
  },
  CreditMemoDetailsScreen: {
    title: 'CreditMemoDetailsScreen:screen_title',
    trackingId: 'invoice_credit_info',
  },
  FTVInvoiceDetails: {
    title: 'invoice_information',
    trackingId: 'invoice_details',
    path: 'tv-invoice/:invoiceId/details',
  },
  InvoiceControlDeductionLevelScreen: { trackingId: 'invoice_control_deduction_level' },
  InvoiceControlMonthlyOverviewScreen: {
    title: 'InvoiceControlMonthlyOverviewScreen:screen_title',
    trackingId: 'invoice_control_monthly_overview',
  },
  InvoiceControlNotificationSettings: {
    title: 'InvoiceControlNotificationSettings:screen_title',
    trackingId: 'invoice_control_notification_settings',
  },
  InvoiceControlOverviewScreen: {
    title: 'InvoiceControlOverviewScreen:screen_title',
    trackingId: 'invoice_control_overview',
  },
  InvoiceOverviewScreen: {
    title: 'invoice_overview_navigation_title',
    trackingId: 'invoice_overview',
    path: 'faktura',
  },
  MobileInvoiceDetails: {
    title: 'invoice_information',
    trackingId: 'invoice_details',
    path: 'invoice/:invoiceId/details',
  },
  PostponeFTVInvoiceScreen: { title: 'invoice_postpone_payment', trackingId: 'invoice_postpone' },
  PostponeMobileInvoiceScreen: { title: 'invoice_postpone_payment', trackingId: 'invoice_postpone' },
  PrepaidHistoryScreen: { title: 'prepaid_history_screen_title', trackingId: 'top_up_history' },
  PrepaidTopUpConfirmScreen: {
    title: 'prepaid_top_up_title',
    hasLargeTitle: false,
    trackingId: 'top_up_confirm',
  },
  PrepaidTopUpScreen: { title: 'prepaid_top_up_screen_title', trackingId: 'top_up', path: 'top-up/:msisdn' },
  VippsReceiverScreen: { trackingId: 'vipps_receiver', path: 'vipps-receiver' },
});
