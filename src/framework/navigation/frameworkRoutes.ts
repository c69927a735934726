import { defineRoutes } from './routeRecord';

export const frameworkRoutes = defineRoutes({
  AppRouteActionSheetBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'app_route_action_sheet_bottom_sheet_screen',
  },
  ContentNotFoundScreen: { trackingId: 'content_not_found', path: '*' },
  FeedbackScreen: {
    presentation: 'modal',
    animation: 'fade_from_bottom',
    hasLargeTitle: false,
    trackingId: 'FeedbackScreen',
  },
});
