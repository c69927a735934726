import type { PromoCardResult } from '../types';

/** The campaign for business subscriptions. */
export const useGetZerudaruverPromoCard = (
  _msisdn: string | undefined,
  _openPromoScreen: () => void,
): PromoCardResult => ({ card: { type: 'none' }, isPending: false });
