import type { MobileProducts, ProductFamily } from '@/api-client/services/mobile-product/types';
import { findInFamily } from '../model/findAddOn';
import type { ServiceActionType } from '../model/Service';
import { isFreeProduct } from '../model/servicePrices';

/** A subscription has exactly one of the family's products. */
const isChoice = ({ isSwitchable, isToggleable, isMutuallyExclusive }: ProductFamily) =>
  isSwitchable === true && isToggleable === true && isMutuallyExclusive === true;

/**
 * How a product is ordered or cancelled on its own page. Lists use another rule (`createProducts`): here every free
 * offer is a switch. With an `inventoryId` the page shows a product that the subscription has.
 */
export function getProductActionType(
  products: MobileProducts | undefined,
  familyId: number | undefined,
  productId: number,
  inventoryId?: string | number,
): ServiceActionType {
  const { inventoryFamily, offerFamily, owned, offered } = findInFamily(products ?? {}, familyId, productId);
  const isOneOfSeveral = [inventoryFamily, offerFamily].every((family) => family && isChoice(family));
  if (isOneOfSeveral && (owned ?? offered)) return 'RADIO_BUTTON';

  const product = inventoryId ? owned : (offered ?? owned);
  if (!product || !isFreeProduct(product)) return 'BUTTON';
  // The employer may hide its price, so it is ordered on the confirmation screen, not with a switch.
  const isPriceUnknown = product.businessPricesAreHidden === true && !product.prices?.length;
  if (product === offered && isPriceUnknown && offerFamily?.category !== 'SETTINGS') return 'BUTTON';
  return (owned && product.isCancellable) || (offered && !inventoryId) ? 'TOGGLE' : 'BUTTON';
}
