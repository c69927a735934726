import type { Insurance, Insurances } from '@/api-client/services/hardware-subscriptions/types';
import { isSameId } from '@/core/isSameId';

/** The insurance of a device; one device may have several. */
export const findInsurance = (
  list: Insurances | undefined,
  imei: string,
  productId: string,
): Insurance | undefined =>
  list?.insurances?.find(
    ({ hardware, product }) => hardware?.imei === imei && isSameId(product?.productId, productId),
  );
