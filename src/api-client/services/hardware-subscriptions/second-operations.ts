/*
 * Covers the purchase of insurance after the device was bought, in three steps for one `imei`:
 * read the available products, validate the order, then submit it. Each step is a separate call,
 * and the caller keeps the order.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

/**
 * Sends its body as JSON to the parent path of the other two operations.
 */
export const { submitPostPurchaseInsuranceProductChange, getSubmitPostPurchaseInsuranceProductChangeMutationOptions, useSubmitPostPurchaseInsuranceProductChange } =
  write()('POST', 'submitPostPurchaseInsuranceProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/post-purchase-insurance', 'json');
export const { findPostPurchaseInsuranceAvailableProducts, getFindPostPurchaseInsuranceAvailableProductsQueryKey, getFindPostPurchaseInsuranceAvailableProductsQueryOptions, useFindPostPurchaseInsuranceAvailableProducts } =
  read()('findPostPurchaseInsuranceAvailableProducts', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/post-purchase-insurance/available-products?');
/**
 * A mutation although it only validates, because the order travels in a POST body.
 */
export const { validatePostPurchaseInsuranceOrder, getValidatePostPurchaseInsuranceOrderMutationOptions, useValidatePostPurchaseInsuranceOrder } =
  write()('POST', 'validatePostPurchaseInsuranceOrder', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/post-purchase-insurance/validation', 'json');
