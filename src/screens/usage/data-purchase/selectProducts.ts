import type {
  InventoryProduct,
  MobileProduct,
  MobileProducts,
  OfferProduct,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { bySortOrder, withoutDuplicates } from '@/core/arrays';

type Sold<Product> = Product & { productFamilyId: number };
export type OfferedProduct = Sold<OfferProduct | InventoryProduct>;
export type BoughtProduct = Sold<InventoryProduct>;

const boughtTags = new Map([
  ['DATA_PURCHASE', ['DATA_EXTRAPACKAGES', 'DATAPACKAGES']],
  ['SPEED_RELOAD', ['SPEED_RELOAD']],
]);
/** Packages that employees pay for themselves are only offered here. Another screen shows and cancels them. */
const offeredTags = new Map([
  ...boughtTags,
  ['DATA_PURCHASE', ['DATA_EXTRAPACKAGES', 'DATAPACKAGES', 'DATA_PRIVATE_PAY']],
]);

const findFamilies = <Product extends MobileProduct>(
  families: ProductFamily<Product>[] = [],
  tags: readonly string[] = [],
) => families.filter(({ productFamilyTag = '' }) => tags.includes(productFamilyTag)).sort(bySortOrder);

const listProducts = <Product extends MobileProduct>(
  families: ProductFamily<Product>[],
  isPaidPrivately: boolean,
): Sold<Product>[] =>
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
): { offered: OfferedProduct[]; bought: BoughtProduct[] } {
  return {
    offered: listProducts(findFamilies(offers, offeredTags.get(serviceType)), isPaidPrivately),
    bought: listProducts(findFamilies(inventory, boughtTags.get(serviceType)), isPaidPrivately),
  };
}

/** What can be bought for a zone abroad. What the subscription has is on both lists: it can be bought again. */
export const selectZoneProducts = (
  inventory: ProductFamily<InventoryProduct>[],
  offers: ProductFamily<OfferProduct>[],
  isPaidPrivately: boolean,
): OfferedProduct[] =>
  withoutDuplicates<OfferedProduct>(
    [...listProducts(inventory, isPaidPrivately), ...listProducts(offers, isPaidPrivately)],
    ({ productId }) => productId,
  );

const isMonthlyQuota = ({ quotaType }: NonNullable<MobileProduct['usageQuotas']>[number]) =>
  quotaType === 'PERIODIC';

export const isMonthly = ({ usageQuotas = [] }: MobileProduct) => usageQuotas.some(isMonthlyQuota);
/** A product can be both monthly and one-time. */
export const isOnce = ({ usageQuotas = [] }: MobileProduct) =>
  !usageQuotas.length || !usageQuotas.every(isMonthlyQuota);
