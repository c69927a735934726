import type { SecurityProductOffer } from '@/api-client/services/security-subscriptions/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCarouselPromoCard } from '@/framework/layouts/cards/makeCarouselPromoCard';
import { getMonthlyPriceForProduct } from '../model/products/getMonthlyPriceForProduct';
import { getTextForNuvelProduct } from '../model/products/getTextForNuvelProduct';
import { getNuvelProductIconById } from '../model/products/nuvelProducts';

/** With the subscription that the offer would change, if any. */
export type ProductOffer = SecurityProductOffer & { subscriptionId?: string | number };

/** The button names the product only for the package. */
export function makeProductOfferCard(
  offer: ProductOffer,
  nuvelProductOfferId: number,
  onOrder: (productOfferId: number, subscriptionId?: string | number) => void,
) {
  const { productOfferId, productName = '', productTexts, subscriptionId } = offer;
  const { promoTitle = productName, promoDescription } = getTextForNuvelProduct(offer);
  const price = getMonthlyPriceForProduct(offer);
  const label = [
    getString('generic_order'),
    productOfferId === nuvelProductOfferId && productName,
    price !== undefined && pricePerMonth(price),
  ];
  return makeCarouselPromoCard({
    title: promoTitle,
    description: promoDescription ?? lookupText(productTexts, 'ONE_LINE_DESCRIPTION') ?? '',
    productIcon: getNuvelProductIconById(productOfferId),
    action: { label: label.filter(Boolean).join(' '), action: () => onOrder(productOfferId, subscriptionId) },
    productIconUri: lookupText(productTexts, 'PRODUCT_OFFER_ICON'),
    key: String(productOfferId),
  });
}
