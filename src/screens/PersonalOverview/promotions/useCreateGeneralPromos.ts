import type { CarouselRecord, GeneralPromo } from '../types';

interface GeneralPromosOptions {
  lyndaro: { items: CarouselRecord[]; isLoading: boolean; isError: boolean };
  hasTV: boolean;
}

/** Promotions that concern the customer, not one subscription. */
export const useCreateGeneralPromos = (_options: GeneralPromosOptions): GeneralPromo[] => [];
