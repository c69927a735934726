import type { MobileProducts } from '@/api-client/services/mobile-product/types';
import { findInFamily, isPaidByAgreement } from '../model/findAddOn';
import type { ServiceActionType } from '../model/Service';
import { isFreeProduct } from '../model/servicePrices';

type Found = ReturnType<typeof findInFamily>;

/** A subscription has exactly one of the family's products. */
const isProductRadioGroup = ({ inventoryFamily, offerFamily }: Found): boolean =>
  [inventoryFamily, offerFamily].every(
    (family) => family?.isSwitchable && family.isToggleable && family.isMutuallyExclusive,
  );

/** Whether an order can skip the confirmation screen, which names the price and what the subscription loses. */
export function canOrderAtOnce(found: Found): boolean {
  const { offered, offerFamily, inventoryFamily, excluded } = found;
  if (!offered || !isFreeProduct(offered)) return false;
  const isPriceUnknown = offered.businessPricesAreHidden === true && !offered.prices?.length;
  if (isPriceUnknown && offerFamily?.category !== 'SETTINGS') return false;
  // A choice shows by itself that another alternative takes the place of the present one.
  const alternatives = isProductRadioGroup(found) ? inventoryFamily?.products : [];
  return excluded.every(({ productId }) => alternatives?.some((product) => product.productId === productId));
}

/**
 * How a product is ordered or cancelled on its own page. Lists use another rule (`createProducts`): here a free offer
 * of any family may be a switch. With an `inventoryId` the page shows a product that the subscription has.
 */
export function getProductActionType(
  products: MobileProducts | undefined,
  familyId: number | undefined,
  productId: number,
  inventoryId?: string | number,
): ServiceActionType {
  const found = findInFamily(products ?? {}, familyId, productId);
  const { inventoryFamily, offerFamily, owned, offered } = found;
  if (isProductRadioGroup(found) && (owned ?? offered)) return 'RADIO_BUTTON';

  const product = inventoryId ? owned : (offered ?? owned);
  const family = inventoryFamily ?? offerFamily;
  if (!product || !isFreeProduct(product) || (family && isPaidByAgreement(family))) return 'BUTTON';
  const isSwitch = product === offered ? canOrderAtOnce(found) : product.isCancellable;
  return isSwitch ? 'TOGGLE' : 'BUTTON';
}
