import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { bySortOrder, withoutTheUndefined } from '@/core/arrays';
import { getPriceFromMobileProduct, lookupText } from '@/core/prices';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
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
  const products = [...inventoryProducts, ...offerProducts].sort(bySortOrder);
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
            disabled,
            onPress: () => onSelect(product),
          },
        },
      ],
    })),
    `${familyKey}_family_radiogroup`,
  );
}
