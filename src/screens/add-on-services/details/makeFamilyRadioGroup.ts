import type { MobileProduct } from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';
import { lookupText } from '@/core/prices';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';

interface FamilyRadioGroup {
  familyKey: string;
  inventoryProducts: readonly MobileProduct[];
  offerProducts: readonly MobileProduct[];
  disabled: boolean;
  selectedProductId: number | undefined;
  onSelect: (productId: number) => void;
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
    products.map(({ productId, productName, texts }) => ({
      blocks: [
        {
          type: 'radioButtonItem',
          key: String(productId),
          props: {
            description: productName ?? '',
            info: lookupText(texts, 'ONE_LINE_DESCRIPTION'),
            selected: productId === selectedProductId,
            disabled,
            onPress: () => onSelect(productId),
          },
        },
      ],
    })),
    `${familyKey}_family_radiogroup`,
  );
}
