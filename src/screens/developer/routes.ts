import type { ErrorInfo } from '@/core/errors';
import { data, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';

export const developerRoutes = {
  AAL3TestScreen: { fixedTitle: 'AAL3 test screen', trackingId: '_dev_aal3_test_screen' },
  ApiEndpointErrorDebuggingScreen: {
    fixedTitle: 'Api Endpoints',
    trackingId: 'dev_api_endpoint_error_debugging',
  },
  AppConfigLinksScreen: { fixedTitle: 'App config links', trackingId: 'app_config_links_screen' },
  CustomerPrefDevScreen: { fixedTitle: 'Customer preferences', trackingId: 'dev_customer_prefs' },
  DeeplinkOverviewScreen: { fixedTitle: 'Deeplink overview', trackingId: 'deeplink_overview' },
  DevShortcutScreen: { fixedTitle: 'Shortcuts', trackingId: 'dev_shortcut_screen' },
  ErrorDetailsScreen: {
    ...slideUp,
    title: 'generic_error_details',
    trackingId: 'error_details',
    params: { errorInfo: data<ErrorInfo>() },
  },
  FeatureFlagScreen: { fixedTitle: 'Feature Flags', trackingId: 'dev_feature_flags' },
  KvadraTestScreen: { fixedTitle: 'Kvadra UI Lib 🎨', trackingId: 'dev_kvadra_test_screen' },
  MessagingSubscriptionsScreen: { fixedTitle: 'Messaging', trackingId: 'dev_messaging_subscriptions_screen' },
  ShoppingTestSettingsBottomSheetScreen: {
    fixedTitle: 'Shop test settings',
    presentation: 'sheet',
    trackingId: 'shop_test_settings_bottom_sheet',
  },
  SnackTestScreen: { fixedTitle: 'Snackbar', trackingId: 'dev_snack_test_screen' },
  TestConfigInstallScreen: {
    fixedTitle: 'Test config',
    presentation: 'modal',
    hasHeader: false,
    trackingId: 'testconfig_received',
    path: 'testconfig/:payload',
    params: { payload: text },
  },
  UserFeedbackTestScreen: {
    fixedTitle: 'User feedback Test screen',
    trackingId: '_dev_feedback_test_screen',
  },
} as const satisfies RouteRecords;
