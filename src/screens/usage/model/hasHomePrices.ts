import type { RoamingStatus } from '@/api-client/services/mobile-subscription/types';

/** Whether the phone costs no more there than at home. Some subscriptions lack that in every country. */
export const hasHomePrices = ({ status, isRoamLikeHomeEnabled }: RoamingStatus): boolean =>
  status === 'ABROAD_WITH_NORWEGIAN_PRICES' && isRoamLikeHomeEnabled !== false;
