import type { ContentItem } from '@/framework/content/types';
import type { RecommendedProduct } from '../types';

interface RecommendedProductCards {
  recommendedProducts: RecommendedProduct[];
  onNavigateToServiceDetails: (product: RecommendedProduct) => void;
  subscriptionInView?: string;
  onDismissProduct: (productId: number, msisdn: string) => void;
  isLoading: boolean;
}

/** The products recommended to the number in view. */
export const makeRecommendedProductCards = (_cards: RecommendedProductCards): ContentItem[] => [];
