import { bool, id, number, oneOf, optional, phoneNumber, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';

export const invoicesRoutes = {
  BalanceDisclaimerScreen: {
    ...slideUp,
    title: 'balance_disclaimer_screen_title',
    trackingId: 'balance_disclaimer',
    params: { msisdn: text },
  },
  CostDistributionRulesScreen: {
    title: 'CostDistributionRulesScreen:screen_title',
    trackingId: 'cost_distribution_rules',
    params: { subscriptionId: id, deductionId: number },
  },
  CreditMemoDetailsScreen: {
    title: 'CreditMemoDetailsScreen:screen_title',
    trackingId: 'invoice_credit_info',
    params: { creditId: text, memoType: oneOf('mobileCreditMemo', 'ftvCreditMemo') },
  },
  FTVInvoiceDetails: {
    title: 'invoice_information',
    trackingId: 'invoice_details',
    path: 'tv-invoice/:invoiceId/details',
    params: { invoiceId: text, paymentSuccess: optional(bool) },
  },
  InvoiceControlDeductionLevelScreen: {
    trackingId: 'invoice_control_deduction_level',
    params: { subscriptionId: id, deductionId: number, levelId: number, screenTitle: optional(text) },
  },
  InvoiceControlMonthlyOverviewScreen: {
    title: 'InvoiceControlMonthlyOverviewScreen:screen_title',
    trackingId: 'invoice_control_monthly_overview',
    params: { subscriptionId: id, deductionRunId: number },
  },
  InvoiceControlNotificationSettings: {
    title: 'InvoiceControlNotificationSettings:screen_title',
    trackingId: 'invoice_control_notification_settings',
  },
  InvoiceControlOverviewScreen: {
    title: 'InvoiceControlOverviewScreen:screen_title',
    trackingId: 'invoice_control_overview',
    params: { msisdn: optional(text) },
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
    params: { invoiceId: text, paymentSuccess: optional(bool) },
  },
  PostponeFTVInvoiceScreen: {
    title: 'invoice_postpone_payment',
    trackingId: 'invoice_postpone',
    params: { invoiceId: text },
  },
  PostponeMobileInvoiceScreen: {
    title: 'invoice_postpone_payment',
    trackingId: 'invoice_postpone',
    params: { invoiceId: text },
  },
  PrepaidHistoryScreen: {
    title: 'prepaid_history_screen_title',
    trackingId: 'top_up_history',
    params: { msisdn: text },
  },
  PrepaidTopUpConfirmScreen: {
    title: 'prepaid_top_up_title',
    hasLargeTitle: false,
    trackingId: 'top_up_confirm',
    params: { msisdn: text, paymentAmount: number },
  },
  PrepaidTopUpScreen: {
    title: 'prepaid_top_up_screen_title',
    trackingId: 'top_up',
    path: 'top-up/:msisdn',
    params: { msisdn: optional(phoneNumber) },
  },
} as const satisfies RouteRecords;
