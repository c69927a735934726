import type {
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { bySortOrder } from '@/core/arrays';

export type SoldProduct = MobileProduct & { productFamilyId: number };

const boughtTags = new Map([
  ['DATA_PURCHASE', ['DATA_EXTRAPACKAGES', 'DATAPACKAGES']],
  ['SPEED_RELOAD', ['SPEED_RELOAD']],
]);
/** Packages that employees pay for themselves are only offered here. Another screen shows and cancels them. */
const offeredTags = new Map([
  ...boughtTags,
  ['DATA_PURCHASE', ['DATA_EXTRAPACKAGES', 'DATAPACKAGES', 'DATA_PRIVATE_PAY']],
]);

const findFamilies = (families: ProductFamily[] = [], tags: readonly string[] = []) =>
  families.filter(({ productFamilyTag = '' }) => tags.includes(productFamilyTag)).sort(bySortOrder);

const listProducts = (families: ProductFamily[], isPaidPrivately: boolean): SoldProduct[] =>
  families.flatMap(({ productFamilyId, products = [] }) =>
    products
      .filter(({ mustBePaidPrivately }) => mustBePaidPrivately === isPaidPrivately)
      .sort(bySortOrder)
      .map((product) => ({ ...product, productFamilyId })),
  );

/** What can be bought for Norway and the EU, and what has been. */
export function selectHomeProducts(
  { offers, inventory }: MobileProducts,
  serviceType: string,
  isPaidPrivately: boolean,
): { offered: SoldProduct[]; bought: SoldProduct[] } {
  return {
    offered: listProducts(findFamilies(offers, offeredTags.get(serviceType)), isPaidPrivately),
    bought: listProducts(findFamilies(inventory, boughtTags.get(serviceType)), isPaidPrivately),
  };
}

/** What can be bought for a zone abroad. What the subscription has comes first: it can be bought again, as it is offered now. */
export const selectZoneProducts = (
  inventory: ProductFamily[],
  offers: ProductFamily[],
  isPaidPrivately: boolean,
): SoldProduct[] => {
  const products = [...listProducts(inventory, isPaidPrivately), ...listProducts(offers, isPaidPrivately)];
  // An offer takes the place of the same product in the inventory.
  return [...new Map(products.map((product) => [product.productId, product])).values()];
};

const isMonthlyQuota = ({ quotaType }: NonNullable<MobileProduct['usageQuotas']>[number]) =>
  quotaType === 'PERIODIC';

export const isMonthly = ({ usageQuotas = [] }: MobileProduct) => usageQuotas.some(isMonthlyQuota);
/** A product can be both monthly and one-time. */
export const isOnce = ({ usageQuotas = [] }: MobileProduct) =>
  !usageQuotas.length || !usageQuotas.every(isMonthlyQuota);
