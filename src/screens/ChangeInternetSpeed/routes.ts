import { defineRoutes } from '@/framework/navigation/routeRecord';

export const changeInternetSpeedRoutes = defineRoutes({
  ChangeDQJInternetSpeedScreen: {
    title: 'generic_change_speed',
    trackingId: 'change_dqj_internet_speed_screen',
  },
  ChangeDQJInternetSpeedSummaryScreen: {
    title: 'generic_summary',
    trackingId: 'change_dqj_internet_speed_summary_screen',
  },
  ChangeInternetSpeedScreen: { title: 'generic_change_speed', trackingId: 'ftv_change_internet_speed' },
  ChangeInternetSpeedSummaryScreen: {
    title: 'generic_summary',
    hasLargeTitle: false,
    trackingId: 'ftv_change_internet_speed_summary',
  },
});
