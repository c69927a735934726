import { defineRoutes } from '@/framework/navigation/routeRecord';

export const fixedSubscriptionRoutes = defineRoutes({
  FixedChannelsOverviewScreen: { title: 'tv_fixed_channels_screen_title' },
  FixedProjectDetailsScreen: { title: 'generic_your_order', trackingId: 'fixed_project_details' },
  FmbbInternetSubscriptionOverviewScreen: {
    title: 'internet_subscription_screen_title',
    trackingId: 'fmbb_internet_subscription_overview',
  },
  InternetSubscriptionOverviewScreen: {
    title: 'internet_subscription_screen_title',
    trackingId: 'internet_subscription_overview',
  },
  TVSubscriptionOverviewScreen: {
    title: 'tv_subscription_screen_title',
    trackingId: 'TV_subscription_overview',
  },
});
