import { id, optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const frontPageRoutes = {
  GlenvoPromoScreen: {
    pageTitle: 'glenvo_product_name',
    presentation: 'modal',
    hasLargeTitle: false,
    close: 'goBack',
    trackingId: 'glenvo_promo_screen',
    params: { msisdn: text, subscriptionId: optional(id) },
  },
  PersonalOverview: {
    pageTitle: 'tab_personal',
    hasLargeTitle: false,
    trackingId: 'personal_overview',
    path: 'overview',
  },
  PromotedFeatureScreen: {
    title: 'promoted_feature_title',
    trackingId: 'promoted_feature',
    params: { msisdn: text },
  },
} as const satisfies RouteRecords;
