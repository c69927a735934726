import { id, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const internetAndTvRoutes = {
  FixedChannelsOverviewScreen: { title: 'tv_fixed_channels_screen_title', params: { subscriptionId: text } },
  FixedProjectDetailsScreen: {
    title: 'generic_your_order',
    trackingId: 'fixed_project_details',
    params: { id },
  },
  FmbbInternetSubscriptionOverviewScreen: {
    title: 'internet_subscription_screen_title',
    trackingId: 'fmbb_internet_subscription_overview',
    params: { msisdn: text, subscriptionId: text },
  },
  InternetSubscriptionOverviewScreen: {
    title: 'internet_subscription_screen_title',
    trackingId: 'internet_subscription_overview',
    params: { subscriptionId: text },
  },
  TVSubscriptionOverviewScreen: {
    title: 'tv_subscription_screen_title',
    trackingId: 'TV_subscription_overview',
    params: { subscriptionId: text },
  },
  TVSubscriptionInfoBottomSheetScreen: {
    title: 'generic_details',
    presentation: 'sheet',
    trackingId: 'tv_subscription_info_bottom_sheet',
    params: { subscriptionId: text },
  },
} as const satisfies RouteRecords;
