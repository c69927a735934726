import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { bySortOrder, withoutTheUndefined } from '@/core/arrays';
import { getPriceFromMobileProduct, lookupText } from '@/core/prices';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { isActive } from '../model/findAddOn';
import { getFormattedServicePrice } from '../model/servicePrices';

interface FamilyRadioGroup {
  familyKey: string;
  inventoryProducts: readonly MobileProduct[];
  offerProducts: readonly MobileProduct[];
  disabled: boolean;
  selectedProductId: number | undefined;
  onSelect: (product: MobileProduct) => void;
}

/** Nothing for what is free, or where an employer hides its prices. */
function describePrice({ prices, businessPricesAreHidden }: MobileProduct): string | undefined {
  const { monthlyEffectivePrice, oneTimeEffectivePrice } = getPriceFromMobileProduct(prices);
  const price = monthlyEffectivePrice?.value ? monthlyEffectivePrice : oneTimeEffectivePrice;
  return price?.value ? getFormattedServicePrice({ price, businessPricesAreHidden }) : undefined;
}

/** The products of a family of which a subscription has exactly one. */
export function makeFamilyRadioGroup({
  familyKey,
  inventoryProducts,
  offerProducts,
  disabled,
  selectedProductId,
  onSelect,
}: FamilyRadioGroup): StackItem {
  // One that is being cancelled may be on offer again, at another price.
  const isOffered = ({ productId }: MobileProduct) =>
    offerProducts.some((offer) => offer.productId === productId);
  const owned = inventoryProducts.filter((product) => isActive(product) || !isOffered(product));
  const products = [...owned, ...offerProducts].sort(bySortOrder);
  return makeScreenStack(
    products.map((product) => ({
      blocks: [
        {
          type: 'radioButtonItem',
          key: String(product.productId),
          props: {
            description: product.productName ?? '',
            info: withoutTheUndefined([
              lookupText(product.texts, 'ONE_LINE_DESCRIPTION'),
              describePrice(product),
            ]),
            selected: product.productId === selectedProductId,
            // One that is being cancelled can't be ordered before it is on offer again.
            disabled: disabled || (owned.includes(product) && !isActive(product)),
            onPress: () => onSelect(product),
          },
        },
      ],
    })),
    `${familyKey}_family_radiogroup`,
  );
}
