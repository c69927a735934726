import type { screenRoutes } from './screenRoutes';
import type { RouteParams } from './types';

/** Where a button of the feedback screen leads: back, or to another screen. */
export type NextScreen = 'pop' | 'popThis' | 'popToTop' | keyof typeof screenRoutes;

export type FeedbackScreenParams = RouteParams<'FeedbackScreen'>;

/** A finished order as analytics knows it. */
export interface OrderAnalytics {
  order_category:
    | 'mobile_subscription'
    | 'mobile_addon'
    | 'mobile_sim'
    | 'fixed_subscription'
    | 'agreement'
    | 'prepaid';
  order_type: 'new' | 'change' | 'cancel';
  order_id?: string;
  new_product_name?: string;
  previous_product_name?: string;
  monthly_price?: string;
  one_time_price?: string;
}
