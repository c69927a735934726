import { text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const bottomSheetScreensRoutes = {
  ChangeDQJInternetSpeedBottomSheetScreen: {
    title: 'ChangeDQJInternetSpeedBottomSheetScreen:title',
    presentation: 'sheet',
    trackingId: 'change_dqj_internet_speed_bottom_sheet_screen',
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
  TVSubscriptionInfoBottomSheetScreen: {
    title: 'generic_details',
    presentation: 'sheet',
    trackingId: 'tv_subscription_info_bottom_sheet',
    params: { subscriptionId: text },
  },
  VeltrumZarezurerBottomSheetScreen: {
    title: 'veltrum_zarezurer',
    presentation: 'sheet',
    trackingId: 'veltrum_zarezurer_bottom_sheet_screen',
    params: { category: text },
  },
} as const satisfies RouteRecords;
