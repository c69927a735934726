import type {
  InventoryOrder,
  InventoryProduct,
  MobileProduct,
  MobileProducts,
  OfferProduct,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';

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
  offerFamily?: ProductFamily<OfferProduct>;
  inventoryFamily?: ProductFamily<InventoryProduct>;
  offered?: OfferProduct;
  owned?: InventoryProduct;
  /** What is shown: the offer, unless the subscription can't order it or one that it has was asked for. */
  product: MobileProduct;
  isOrderable: boolean;
}

const findFamily = <Family extends ProductFamily>(families: Family[] | undefined, id: number) =>
  families?.find(({ productFamilyId }) => productFamilyId === id);

export function findAddOn(
  { inventory = [], offers = [] }: MobileProducts,
  { productId, familyId, inventoryId }: AddOnKey,
): AddOn | undefined {
  const isWanted = (product: MobileProduct) => product.productId === productId;
  const foundId =
    familyId ||
    [...offers, ...inventory].find(({ products = [] }) => products.some(isWanted))?.productFamilyId;
  if (foundId === undefined) return undefined;

  const offerFamily = findFamily(offers, foundId);
  const inventoryFamily = findFamily(inventory, foundId);
  const offered = offerFamily?.products?.find(isWanted);
  const owned = inventoryFamily?.products?.find(isWanted);
  const product = inventoryId ? owned : (offered ?? owned);
  const isOrderable = offered !== undefined && !inventoryId;
  return product && { familyId: foundId, offerFamily, inventoryFamily, offered, owned, product, isOrderable };
}

/** Whether an order for the product is under way. */
export const isChanging = ({ orders = [] }: MobileProduct): boolean =>
  orders.some(({ status }) => status !== 'NO_CHANGE');

/** Which one a cancellation ends: the one that was asked for, else the first that isn't ending already. */
export function findCancellable(
  { orders = [] }: MobileProduct,
  inventoryId?: string | number,
): InventoryOrder | undefined {
  const candidates = orders.filter(
    ({ inventoryProductId, status }) => inventoryProductId && status !== 'REMOVE_CANCEL',
  );
  if (!inventoryId) return candidates[0];
  return candidates.find(({ inventoryProductId }) => inventoryProductId === String(inventoryId));
}
