import { formatDate } from '@/core/dates';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import type { RouteParams } from '@/framework/navigation/types';
import { getOrderLabel } from '@/screens/add-on-services/model/servicePrices';
import { isMonthly, type SoldProduct } from './selectProducts';

export type OpenService = (params: RouteParams<'ServiceDetailScreen'>) => void;

const getIcon = ({ mustBePaidPrivately }: SoldProduct) =>
  mustBePaidPrivately ? 'WendraEkstraPakkeIcon' : 'EkstraPakkeIcon';

export function makeAvailableProductCard(msisdn: string, product: SoldProduct, openService: OpenService) {
  const { productId, productName, productFamilyId: familyId, texts, isSpeciallyRecommended } = product;
  const isMonthlyPrice = isMonthly(product);
  return makeProductIconCard(productName, {
    key: `product_offer_${productId}`,
    tagline: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
    productIcon: getIcon(product),
    productIconUri: isMonthlyPrice ? lookupText(texts, 'PRODUCT_OFFER_ICON') : undefined,
    badge: isSpeciallyRecommended ? { label: getString('generic_nyhet'), size: 'S' } : undefined,
    callToAction: {
      label: getOrderLabel(product),
      onPress: () => openService({ msisdn, familyId, productId, productName, isMonthlyPrice }),
    },
  });
}

/** One card for each time that the package was bought. */
export function makeBoughtProductCards(msisdn: string, product: SoldProduct, openService: OpenService) {
  const { productId, productName, productFamilyId: familyId, texts, orders = [] } = product;
  return orders.map(({ inventoryProductId: inventoryId, validFrom, originalFromDate, isUnlisted }, index) =>
    makeProductIconCard(productName, {
      key: `bought_${productId}_${inventoryId ?? index}`,
      tagline: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
      productIcon: getIcon(product),
      details: getString('generic_purhcase_date__format', {
        date: formatDate(validFrom ?? originalFromDate),
      }),
      // Until the service lists a new purchase, its page would offer to buy it again.
      onPress: isUnlisted
        ? undefined
        : () => openService({ msisdn, familyId, productId, productName, inventoryId }),
    }),
  );
}
