import type { Loan } from '@/api-client/services/debt-management/types';
import type { QuizAnswerResult } from '@/api-client/services/radiroduz-quiz/types';
import {
  data,
  id,
  number,
  oneOf,
  optional,
  phoneNumber,
  text,
  webAddress,
} from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';

const securityScreenIds = new Map<unknown, string>([
  ['glenvo', 'glenvo_overview_screen'],
  ['security', 'security_screen'],
]);

export const securityRoutes = {
  AppRouteActionSheetBottomSheetScreen: {
    title: ({ title }) => String(title ?? ''),
    presentation: 'sheet',
    trackingId: 'app_route_action_sheet_bottom_sheet_screen',
    params: { title: text, apps: data<{ name: string; scheme: string }[]>() },
  },
  CancelSecuritySubscriptionScreen: {
    title: 'security_subscription_cancel_screen_title',
    trackingId: 'cancel_security_subscription_screen',
    params: { subscriptionId: id },
  },
  DossmarConsentScreen: { title: 'dossmar_consent_screen_title', trackingId: 'dossmar_consent_screen' },
  DossmarCreditDetailsScreen: {
    title: 'dossmar_overview_screen_title',
    trackingId: 'dossmar_credit_details',
    forgetsParams: true,
    params: { loan: optional(data<Loan>()) },
  },
  DossmarOverviewScreen: { title: 'dossmar_overview_screen_title', trackingId: 'dossmar_overview' },
  DossmarRevokeConsentScreen: {
    title: 'dossmar_revoke_consent_screen_title',
    trackingId: 'dossmar_revoke_consent_screen',
  },
  GlenvoOnboardingScreen: {
    title: 'glenvo_product_name',
    presentation: 'modal',
    hasHeader: false,
    hasGesture: false,
    trackingId: 'glenvo_onboarding_screen',
  },
  LirvoArchiveScreen: {
    title: 'LirvoArchiveScreen:screen_title',
    trackingId: 'lirvo_archive_screen',
    params: { msisdn: text },
  },
  LirvoMessageScreen: {
    title: 'LirvoMessageScreen:screen_title',
    trackingId: 'Lirvo_message',
    params: { messageId: text },
  },
  LirvoQuizOnboardingScreen: {
    title: 'lirvo_screen_title',
    hasLargeTitle: false,
    trackingId: 'lirvo_quiz_onboarding_screen',
    params: { msisdn: text },
  },
  LirvoQuizResultsScreen: {
    title: 'generic_quiz',
    presentation: 'modal',
    hasHeader: false,
    trackingId: 'lirvo_quiz_results_screen',
    params: {
      quizId: text,
      correctAnswers: number,
      totalQuestions: number,
      answers: data<{ challengeId: string; selectedOption: string }[]>(),
      result: optional(data<QuizAnswerResult>()),
    },
  },
  LirvoQuizScreen: {
    title: 'generic_quiz',
    presentation: 'modal',
    hasLargeTitle: false,
    close: 'icon',
    trackingId: 'lirvo_quiz_screen',
    params: { quizId: optional(text) },
  },
  LirvoScreen: {
    title: 'lirvo_screen_title',
    trackingId: 'lirvo_screen',
    path: 'lirvo/:msisdn',
    params: { msisdn: phoneNumber },
  },
  LukamoAddMonitoredEmailScreen: { title: 'generic_add_email', trackingId: 'lukamo_add_monitored_email' },
  LukamoArchivedBreachesScreen: {
    title: 'lukamo_archived_breaches_screen_title',
    trackingId: 'lukamo_archived_breaches_screen',
  },
  LukamoEmailVerificationCodeEntryScreen: {
    title: 'LukamoEmailVerificationCodeEntryScreen:verify_email',
    trackingId: 'lukamo_email_verification_code_entry_screen',
    params: { emailAddress: text },
  },
  LukamoEmailVerificationPathChoiceScreen: {
    pageTitle: 'LukamoEmailVerificationPathChoiceScreen:title',
    hasLargeTitle: false,
    trackingId: 'lukamo_email_verification_path_choice',
    params: { emailAddress: text },
  },
  LukamoManageEmailAddressesScreen: {
    title: 'generic_email_plural',
    trackingId: 'lukamo_manage_email_addresses',
  },
  LukamoNewBreachesOverviewScreen: {
    title: 'nuvelId_details_monitored_object_breached',
    trackingId: 'lukamo_new_breaches_overview',
  },
  LukamoOverviewScreen: { title: 'lukamo_product_name_title', trackingId: 'lukamo_overview' },
  NuvelSurfOverviewFFScreen: {
    title: 'nuvel_surf_product_name',
    trackingId: 'nuvel_surf_overview',
    path: 'aktiver-tavrel',
  },
  NuvelWarningScreen: {
    ...slideUp,
    title: 'nuvel_surf_product_name',
    trackingId: 'nuvel_surf_warning',
    path: 'nuvel-surf-warning-page',
    params: { blockedItem: optional(webAddress) },
  },
  NuvelWifiPlusNewNetworkScreen: {
    title: 'nuvel_vpn_onboarding_screen_title',
    presentation: 'modal',
    hasHeader: false,
    trackingId: 'nuvel_wifi_plus_new_network_screen',
    params: { wifiName: optional(text) },
  },
  NuvelWifiPlusNewsScreen: { trackingId: 'nuvel_wifi_updated_screen' },
  NuvelWifiPlusOverviewScreen: {
    title: 'nuvel_vpn_onboarding_screen_title',
    trackingId: 'nuvel_wifi_plus_overview',
    path: 'security/nuvel-overview',
  },
  NuvelWifiPlusSetupScreen: {
    title: 'nuvel_vpn_onboarding_screen_title',
    trackingId: 'nuvel_wifi_plus_setup',
  },
  NuvelWifiPlusSetupSuccessScreen: {
    ...slideUp,
    title: 'NuvelWifiPlusSetupSuccessScreen_title',
    trackingId: 'nuvel_wifi_plus_setup_success_screen',
  },
  NuvelWifiSetupLocationAccessScreen: {
    title: 'nuvel_vpn_onboarding_screen_title',
    presentation: 'modal',
    animation: 'slide_from_bottom',
    trackingId: 'nuvel_wifi_location_access_screen',
  },
  OrderInfoSecuritySubscriptionScreen: {
    trackingId: 'order_info_security_subscription',
    params: { productOfferId: number, subscriptionId: optional(id) },
  },
  OrderSecuritySubscriptionScreen: {
    title: 'order_service_title',
    hasLargeTitle: false,
    trackingId: 'order_security_subscription',
    params: { productOfferId: number, subscriptionId: optional(id) },
  },
  PrimarySubscriptionScreen: {
    pageTitle: 'generic_included_services',
    presentation: 'modal',
    animation: 'slide_from_bottom',
    hasLargeTitle: false,
    close: 'pop',
    trackingId: 'primary_subscription_screen',
    params: { msisdn: text },
  },
  SecurityScreen: {
    title: 'tab_security',
    trackingId: ({ screenVariant }) => securityScreenIds.get(screenVariant),
    // No parameter for the title: links open this screen, and anybody could write one that puts their own text into the
    // header.
    params: { screenVariant: optional(oneOf('glenvo', 'security')) },
  },
  SecurityServicesScreen: {
    title: 'SecurityServicesScreen:screen_title',
    trackingId: 'security_services_screen',
    params: { screenTitle: optional(text) },
  },
  SecuritySubscriptionOverviewScreen: {
    title: 'nuvel_product_name_title',
    trackingId: 'security_subscription_overview',
  },
  TindvoArchiveScreen: { title: 'TindvoArchiveScreen:screen_title', trackingId: 'tindvo_archive_screen' },
  TindvoArticleScreen: {
    title: 'TindvoArticleScreen:screen_title',
    hasLargeTitle: false,
    trackingId: 'tindvo_article_screen',
    params: { articleId: text },
  },
  VpnDeviceManagementScreen: { title: 'vpn_manage_devices_screen_title', trackingId: 'vpn_manage_devices' },
  ZerudaruverPromoScreen: {
    pageTitle: 'ZerudaruverPromoScreen:screen_title',
    presentation: 'modal',
    hasLargeTitle: false,
    close: 'goBack',
    trackingId: 'zerudaruver_promo_screen',
  },
  ZorurirLocalInfoScreen: {
    title: 'zorurir_screen_title',
    trackingId: 'zorurir_overview_screen',
    params: { productOfferId: optional(number) },
  },
  QuizTutorialBottomSheetScreen: {
    title: 'generic_how_it_works',
    presentation: 'sheet',
    trackingId: 'lirvo_quiz_tutorial_bottom_sheet_screen',
  },
  RadirOduzHeroInfoBottomSheetScreen: {
    title: 'RadirOduzHeroInfoBottomSheetScreen:security_filter_info_title',
    presentation: 'sheet',
    trackingId: 'nuvel_zone_hero_info_screen',
  },
  SelectSecuritySubscriptionBottomSheetScreen: {
    title: 'select_subscription',
    presentation: 'sheet',
    trackingId: 'security_screen_select_sub_bottom_sheet',
  },
  VeltrumZarezurerBottomSheetScreen: {
    title: 'veltrum_zarezurer',
    presentation: 'sheet',
    trackingId: 'veltrum_zarezurer_bottom_sheet_screen',
    params: { category: text },
  },
} as const satisfies RouteRecords;
