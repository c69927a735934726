import { getGetAllProductsQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import type {
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { bySortOrder, withoutDuplicates } from '@/core/arrays';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useDismissals } from '@/core/preferences/useDismissals';
import { lookupText } from '@/core/prices';
import { getString, type TextKey } from '@/core/texts/getString';
import { isAwaited } from '@/screens/shared/reading/queryState';
import { getPreferenceKeyToHideRecommendation } from '../dismissals';
import type { RecommendedProduct, RecommendedProductsResult } from '../types';

type Candidate = Pick<MobileProduct, 'productId' | 'productName' | 'texts' | 'sortOrder'> & {
  familyId: number;
  buttonLabel: TextKey;
};

const recommendedOf = (families: ProductFamily[] = [], buttonLabel: TextKey): Candidate[] =>
  families.flatMap(({ productFamilyId: familyId, products = [] }) =>
    products
      .filter(({ isSpeciallyRecommended }) => isSpeciallyRecommended)
      .map(({ productId, productName, texts, sortOrder }) => ({
        productId,
        productName,
        texts,
        sortOrder,
        familyId,
        buttonLabel,
      })),
  );

/** Products on offer come before those that the number already has. What can be bought again is on both lists. */
export const selectRecommendedProducts = ({ offers, inventory }: MobileProducts): Candidate[] =>
  withoutDuplicates(
    [
      ...recommendedOf(offers, 'generic_get_started'),
      ...recommendedOf(inventory, 'PersonalOverviewScreen:recommended_product_action_label'),
    ],
    ({ productId }) => productId,
  ).sort(bySortOrder);

function makeRecommendedProduct(msisdn: string, product: Candidate): RecommendedProduct {
  const { productId, productName, familyId, texts, buttonLabel } = product;
  const badge = lookupText(texts, 'SUBSCRIPTION_BADGE_TEXT');
  return {
    msisdn,
    productId,
    productName,
    familyId,
    description: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
    imageUri: lookupText(texts, 'PRODUCT_OFFER_ICON'),
    buttonLabel: getString(buttonLabel),
    badge: badge ? { label: badge, size: 'S' } : undefined,
  };
}

/** The products recommended to each number. */
export function useCreateSpeciallyRecommendedProducts(
  subscriptions: Pick<MobileSubscription, 'msisdn'>[] = [],
): {
  recommendedProducts: RecommendedProductsResult['products'];
  onDismissProduct: RecommendedProductsResult['onDismissProduct'];
  isLoading: boolean;
} {
  const { isDismissed, dismiss } = useDismissals(true);
  const lists = useReads(
    subscriptions.map(({ msisdn }) =>
      getGetAllProductsQueryOptions(getPrefixForMsisdn(msisdn), undefined, {
        query: { select: selectRecommendedProducts },
      }),
    ),
  );
  return {
    recommendedProducts: subscriptions.flatMap(({ msisdn }, index) =>
      (lists[index]?.data ?? [])
        .filter(({ productId }) => !isDismissed(getPreferenceKeyToHideRecommendation(productId, msisdn)))
        .map((product) => makeRecommendedProduct(msisdn, product)),
    ),
    onDismissProduct: (productId, msisdn) => dismiss(getPreferenceKeyToHideRecommendation(productId, msisdn)),
    isLoading: lists.some(isAwaited),
  };
}
