import type { MobileProducts, ProductFamily } from '@/api-client/services/mobile-product/types';
import type { ServiceActionType } from './Service';
import { isFreeProduct } from './servicePrices';

const isChoice = ({ isSwitchable, isToggleable, isMutuallyExclusive }: ProductFamily) =>
  isSwitchable === true && isToggleable === true && isMutuallyExclusive === true;

const findProduct = (family: ProductFamily | undefined, productId: number) =>
  productId ? family?.products?.find((product) => product.productId === productId) : undefined;

/** Whether a product is one of several of which a subscription has exactly one. */
const isProductRadioGroup = (
  productId: number,
  inventoryFamily: ProductFamily,
  offerFamily: ProductFamily,
): boolean =>
  isChoice(inventoryFamily) &&
  isChoice(offerFamily) &&
  Boolean(findProduct(inventoryFamily, productId) ?? findProduct(offerFamily, productId));

/**
 * How a product is ordered or cancelled on its own page. Lists go by another rule (`createProducts`): here every free
 * offer is a switch. With an `inventoryId` the page shows a product that the subscription has.
 */
export function getProductActionType(
  products: MobileProducts | undefined,
  familyId: number | undefined,
  productId: number,
  inventoryId?: string | number,
): ServiceActionType {
  const isWanted = ({ productFamilyId }: ProductFamily) => productFamilyId === familyId;
  const inventoryFamily = products?.inventory?.find(isWanted);
  const offerFamily = products?.offers?.find(isWanted);
  if (inventoryFamily && offerFamily && isProductRadioGroup(productId, inventoryFamily, offerFamily))
    return 'RADIO_BUTTON';

  const owned = findProduct(inventoryFamily, productId);
  const offered = findProduct(offerFamily, productId);
  const product = inventoryId ? owned : (offered ?? owned);
  if (!product || !isFreeProduct(product)) return 'BUTTON';
  // It may cost something that the employer doesn't want shown, and is confirmed first.
  const isPriceUnknown = product.businessPricesAreHidden === true && !product.prices?.length;
  if (product === offered && isPriceUnknown && offerFamily?.category !== 'SETTINGS') return 'BUTTON';
  return (owned && product.isCancellable) || (offered && !inventoryId) ? 'TOGGLE' : 'BUTTON';
}
