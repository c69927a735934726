import type { FixedOrderApiModelProductOrderProductTechnologyType } from '@/api-client/value-sets';
import { data, id, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export interface ChosenSpeed {
  productId: string | number;
  /** The product type, which is the key of the product's list in the offer. */
  type: string;
  technologyType?: FixedOrderApiModelProductOrderProductTechnologyType;
}

export const internetSpeedRoutes = {
  ChangeDQJInternetSpeedScreen: {
    title: 'generic_change_speed',
    trackingId: 'change_dqj_internet_speed_screen',
    params: { subscriptionId: text },
  },
  ChangeDQJInternetSpeedSummaryScreen: {
    title: 'generic_summary',
    trackingId: 'change_dqj_internet_speed_summary_screen',
    params: { subscriptionId: text, productOfferId: id },
  },
  ChangeInternetSpeedScreen: {
    title: 'generic_change_speed',
    trackingId: 'ftv_change_internet_speed',
    params: { subscriptionId: text },
  },
  ChangeInternetSpeedSummaryScreen: {
    title: 'generic_summary',
    hasLargeTitle: false,
    trackingId: 'ftv_change_internet_speed_summary',
    params: { subscriptionId: text, offerId: id, valueChain: text, product: data<ChosenSpeed>() },
  },
  ChangeDQJInternetSpeedBottomSheetScreen: {
    title: 'ChangeDQJInternetSpeedBottomSheetScreen:title',
    presentation: 'sheet',
    trackingId: 'change_dqj_internet_speed_bottom_sheet_screen',
  },
} as const satisfies RouteRecords;
