/*
 * Declares one read of a customer's devices and two POSTs about insurance bought after the device.
 * Both POSTs are built with `write`, so they come as mutations without a query key.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { findDeviceSubscriptionsSimplified, getFindDeviceSubscriptionsSimplifiedQueryKey, getFindDeviceSubscriptionsSimplifiedQueryOptions, useFindDeviceSubscriptionsSimplified } =
  read()('findDeviceSubscriptionsSimplified', '/hardware-subscriptions/v1/customers/{p1}/devices-simplified');
/**
 * second-operations exports the same three names for the same path, so an import must name the
 * right file, and one module can't re-export both sets by name.
 */
export const { submitPostPurchaseInsuranceProductChange, getSubmitPostPurchaseInsuranceProductChangeMutationOptions, useSubmitPostPurchaseInsuranceProductChange } =
  write()('POST', 'submitPostPurchaseInsuranceProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/post-purchase-insurance');
export const { findPostPurchaseInsuranceProducts, getFindPostPurchaseInsuranceProductsMutationOptions, useFindPostPurchaseInsuranceProducts } =
  write()('POST', 'findPostPurchaseInsuranceProducts', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/post-purchase-insurance/validate');
