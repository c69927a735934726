import type { ContentItem } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import type { RoamingAbroadResult } from '../types';

/** The greeting of a number that is abroad. */
export const makeRoamingAbroadInfoCard = (
  _roamingAbroad: RoamingAbroadResult,
  _msisdnInView: string | undefined,
  _openDataPurchase: (params: RouteParams<'DataPurchaseScreen'>) => void,
): ContentItem => ({ type: 'none' });
