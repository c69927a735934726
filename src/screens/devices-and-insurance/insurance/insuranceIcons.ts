import type { InsuranceCategory } from '@/api-client/services/hardware-subscriptions/types';
import type { ProductIconName } from '@/design-system/product-icons';

/** The picture of an insurance in lists. */
export function insuranceImageForCategory(category: InsuranceCategory | undefined): ProductIconName {
  switch (category) {
    case 'SCREEN_INSURANCES':
      return 'SkjermforsikringIcon';
    case 'PLUS_INSURANCES':
      return 'PlussforsikringIcon';
    case 'DUVO_INSURANCES':
      return 'DUVOIcon';
    default:
      return 'ForsikringIcon';
  }
}

/** The large picture on an insurance's own screen. */
export function getInsuranceHeroIcon(categories: readonly InsuranceCategory[] = []): ProductIconName {
  if (categories.includes('PLUS_INSURANCES')) return 'PlussforsikringIcon';
  return categories.includes('SCREEN_INSURANCES') ? 'SkjermforsikringIcon' : 'ForsikringIcon';
}
