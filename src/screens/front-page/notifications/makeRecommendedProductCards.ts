import { makeCard } from '@/framework/content/commonItems';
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
export const makeRecommendedProductCards = (cards: RecommendedProductCards): ContentItem[] =>
  cards.recommendedProducts
    .filter(({ msisdn }) => msisdn === cards.subscriptionInView)
    .map((product) => {
      const { productId, productName = '', description = '', imageUri, badge, buttonLabel, msisdn } = product;
      return makeCard(
        {
          key: `recommended_product_card_${productId}`,
          isLoading: cards.isLoading,
          shadow: 'S',
          onDismiss: () => cards.onDismissProduct(productId, msisdn),
        },
        [
          badge && { type: 'badge', key: `${productId}_badge`, props: badge },
          {
            type: 'productIconRightTitleDescription',
            key: `${productId}_titleDescription`,
            props: {
              title: productName,
              description,
              productIcon: 'FallbackPhonePlanIcon',
              productIconUri: imageUri,
            },
          },
          {
            type: 'filledButtonBlock',
            key: `${productId}_button`,
            props: {
              variant: 'left',
              primaryTitle: buttonLabel,
              primaryOnPress: () => cards.onNavigateToServiceDetails({ ...product }),
            },
          },
        ],
      );
    });
