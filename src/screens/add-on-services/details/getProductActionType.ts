import type {
  MobileProduct,
  MobileProducts,
  ProductFamily,
} from '@/api-client/services/mobile-product/types';
import { findCancellable, findInFamily, isPaidByAgreement } from '../model/findAddOn';
import type { ServiceActionType } from '../model/Service';
import { isFreeProduct } from '../model/servicePrices';

/** A subscription has exactly one of the family's products. */
const isChoice = ({ isSwitchable, isToggleable, isMutuallyExclusive }: ProductFamily) =>
  isSwitchable === true && isToggleable === true && isMutuallyExclusive === true;

/** What may cost something is ordered on the confirmation screen, which names the price. */
export function canOrderAtOnce(product: MobileProduct, family: ProductFamily | undefined): boolean {
  const { businessPricesAreHidden, prices } = product;
  const isPriceUnknown = businessPricesAreHidden === true && !prices?.length;
  return isFreeProduct(product) && (!isPriceUnknown || family?.category === 'SETTINGS');
}

/**
 * How a product is ordered or cancelled on its own page. Lists use another rule (`createProducts`): here every free
 * offer is a switch, unless the subscription would lose something by it, which only the confirmation screen names. With
 * an `inventoryId` the page shows a product that the subscription has.
 */
export function getProductActionType(
  products: MobileProducts | undefined,
  familyId: number | undefined,
  productId: number,
  inventoryId?: string | number,
): ServiceActionType {
  const found = findInFamily(products ?? {}, familyId, productId);
  const { inventoryFamily, offerFamily, owned, offered, excluded } = found;
  const isOneOfSeveral = [inventoryFamily, offerFamily].every((family) => family && isChoice(family));
  if (isOneOfSeveral && (owned ?? offered)) return 'RADIO_BUTTON';

  const product = inventoryId ? owned : (offered ?? owned);
  const family = inventoryFamily ?? offerFamily;
  if (!product || !isFreeProduct(product) || (family && isPaidByAgreement(family))) return 'BUTTON';
  const replacesOther = excluded.some((other) => findCancellable(other));
  if (product === offered && (replacesOther || !canOrderAtOnce(product, offerFamily))) return 'BUTTON';
  return (owned && product.isCancellable) || (offered && !inventoryId) ? 'TOGGLE' : 'BUTTON';
}
