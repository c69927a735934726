import { text } from '@/framework/navigation/params';
import { defineRoutes } from '@/framework/navigation/routeRecord';

export const bottomSheetScreensRoutes = defineRoutes({
  ChangeDQJInternetSpeedBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'change_dqj_internet_speed_bottom_sheet_screen',
  },
  QuizTutorialBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'lirvo_quiz_tutorial_bottom_sheet_screen',
  },
  RadirOduzHeroInfoBottomSheetScreen: { presentation: 'sheet', trackingId: 'nuvel_zone_hero_info_screen' },
  SelectSecuritySubscriptionBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'security_screen_select_sub_bottom_sheet',
  },
  TVSubscriptionInfoBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'tv_subscription_info_bottom_sheet',
    params: { subscriptionId: text },
  },
  VeltrumZarezurerBottomSheetScreen: {
    presentation: 'sheet',
    trackingId: 'veltrum_zarezurer_bottom_sheet_screen',
    params: { category: text },
  },
});
