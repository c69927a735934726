import type {
  InventoryOrder,
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { isSameId } from '@/core/isSameId';

/** How screens name a product of a subscription. */
export interface AddOnKey {
  productId: number;
  /** Without it every family is searched. */
  familyId?: number;
  /** Picks one instance when the subscription has the product several times. */
  inventoryId?: string | number;
}

/** A product with what the subscription has and can order of it. */
export interface AddOn {
  familyId: number;
  offerFamily?: ProductFamily;
  inventoryFamily?: ProductFamily;
  offered?: MobileProduct;
  owned?: MobileProduct;
  /** What the subscription has and would lose by an order. */
  excluded: MobileProduct[];
  /** What is shown: the offer, or the owned product if there is no offer or an `inventoryId` was given. */
  product: MobileProduct;
  isOrderable: boolean;
}

/** Packages that employees pay for themselves, by an agreement in the payment app. */
export const isPaidByAgreement = ({ productFamilyTag }: ProductFamily): boolean =>
  productFamilyTag === 'DATA_PRIVATE_PAY';

const isProduct =
  (id: number) =>
  ({ productId }: MobileProduct) =>
    productId === id;

/** The times that the subscription has the product or has ordered it. What is being changed still works. */
export const findActiveOrders = ({ orders = [] }: Pick<MobileProduct, 'orders'> = {}): InventoryOrder[] =>
  orders.filter(({ status }) => status !== 'REMOVE_CANCEL');

export const isActive = (product: MobileProduct): boolean => findActiveOrders(product).length > 0;

/** Without what is being cancelled already: to cancel it again could make the service refuse the whole order. */
function findExcluded(offered: MobileProduct | undefined, inventory: ProductFamily[] = []): MobileProduct[] {
  const ids = offered?.productRelations?.excludes?.map(({ productId }) => productId);
  return inventory
    .flatMap(({ products = [] }) => products)
    .filter((product) => ids?.includes(product.productId) && isActive(product))
    .map((product) => ({ ...product, orders: findActiveOrders(product) }));
}

/** What the subscription has and can order of a product. */
export function findInFamily(
  { inventory, offers }: MobileProducts,
  familyId: number | undefined,
  productId: number,
) {
  const isFamily = ({ productFamilyId }: ProductFamily) => productFamilyId === familyId;
  const offerFamily = offers?.find(isFamily);
  const inventoryFamily = inventory?.find(isFamily);
  const offered = offerFamily?.products?.find(isProduct(productId));
  return {
    offerFamily,
    inventoryFamily,
    offered,
    owned: inventoryFamily?.products?.find(isProduct(productId)),
    excluded: findExcluded(offered, inventory),
  };
}

export function findAddOn(
  products: MobileProducts,
  { productId, familyId, inventoryId }: AddOnKey,
): AddOn | undefined {
  const { inventory = [], offers = [] } = products;
  const foundId =
    familyId ||
    [...offers, ...inventory].find((family) => family.products?.some(isProduct(productId)))?.productFamilyId;
  if (foundId === undefined) return undefined;

  const found = findInFamily(products, foundId, productId);
  const { offered, owned } = found;
  const product = inventoryId ? owned : (offered ?? owned);
  const isOrderable = offered !== undefined && !inventoryId;
  return product && { ...found, familyId: foundId, product, isOrderable };
}

/** Whether an order for the product is under way. */
export const isChanging = ({ orders = [] }: Pick<MobileProduct, 'orders'>): boolean =>
  orders.some(({ status }) => status !== 'NO_CHANGE');

/**
 * Whether an order for one of these alternatives is under way. The cancellation of the one that it replaces doesn't
 * count, as it may take long.
 */
export function isChoiceUnderWay(alternatives: readonly MobileProduct[]): boolean {
  const orders = alternatives.flatMap(findActiveOrders);
  return orders.length ? isChanging({ orders }) : alternatives.some(isChanging);
}

/** The instance to cancel: the one with the given id, else the first that isn't being cancelled already. */
export function findCancellable(
  product: MobileProduct,
  inventoryId?: string | number,
): InventoryOrder | undefined {
  const candidates = findActiveOrders(product).filter(({ inventoryProductId }) => inventoryProductId);
  if (!inventoryId) return candidates[0];
  return candidates.find(({ inventoryProductId }) => isSameId(inventoryProductId, inventoryId));
}
