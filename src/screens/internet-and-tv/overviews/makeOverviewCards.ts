import type { FixedProduct } from '@/api-client/services/fixed-subscription-v2/types';
import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeFTVSubscriptionUsersCard } from '@/framework/layouts/cards/makeFTVSubscriptionUsersCard';
import { makeProductIconRightTitleTaglineDescriptionCard } from '@/framework/layouts/cards/makeProductIconRightTitleTaglineDescriptionCard';
import type { IdentityRow } from './getUserRoles';

/** The subscription that an overview is about. */
export interface ShownProduct {
  name?: string;
  address?: string;
  productIcon: ProductIconName;
  prices?: FixedProduct['prices'];
}

/** A skeleton until the product is known. */
export function makeProductCard(product: ShownProduct | undefined): OptionalItem {
  const card = makeProductIconRightTitleTaglineDescriptionCard(
    product ? (product.name ?? '') : getString('generic_loading'),
    {
      tagline: product?.address,
      productIcon: product?.productIcon,
      key: 'product_card',
      ordinaryPrice: product?.prices?.MONTHLY?.amount,
      discountedPrice: product?.prices?.MONTHLY_DISCOUNTED_PRICE?.amount,
    },
  );
  if (!product) return { ...card, props: { ...card.props, isLoading: true } };
  return product.name && card;
}

export const makePeopleSection = (people: readonly IdentityRow[]): ScreenSection => ({
  key: 'people',
  data: people.length
    ? [
        makeFTVSubscriptionUsersCard(
          getString('generic_subscription_info_card_title'),
          [...people],
          'subscription_info_card',
        ),
      ]
    : [],
});
