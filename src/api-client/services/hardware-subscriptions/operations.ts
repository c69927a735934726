/*
 * Declares the operations on devices paid for over time, their insurances and the orders for them.
 * Changes come in pairs: a validating call and a submitting call on closely related paths, which
 * the caller runs in that order, since nothing here links the two. The reads under `users/myself`
 * need no customer in the path, whereas those under `customers` take one. The typed operations are
 * those for the logged-in user's agreements and insurances and for changing an insurance; the rest
 * keep the default types of `read` and `write`.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { AvailableInsurances, DownPayments, DuvoAgreements, InsuranceChange, InsuranceChangeValidation, Insurances, ProofOfInsurance } from './types';

/**
 * The literal passed as the first argument must match the destructured names, as they are built
 * from it: "searchForAccessory" gives `useSearchForAccessory`.
 */
export const { searchForAccessory, getSearchForAccessoryQueryKey, getSearchForAccessoryQueryOptions, useSearchForAccessory } =
  read()('searchForAccessory', '/hardware-subscriptions/v1/accessories/{p1}');
export const { findDeviceSubscriptions, getFindDeviceSubscriptionsQueryKey, getFindDeviceSubscriptionsQueryOptions, useFindDeviceSubscriptions } =
  read()('findDeviceSubscriptions', '/hardware-subscriptions/v1/customers/{p1}/devices');
export const { findEligibleAccounts, getFindEligibleAccountsQueryKey, getFindEligibleAccountsQueryOptions, useFindEligibleAccounts } =
  read()('findEligibleAccounts', '/hardware-subscriptions/v1/customers/{p1}/eligible-accounts');
/**
 * The customer's counterpart of `fetchOverviewForUser` further down, which gets by without a path
 * parameter.
 */
export const { fetchOverviewByCustomer, getFetchOverviewByCustomerQueryKey, getFetchOverviewByCustomerQueryOptions, useFetchOverviewByCustomer } =
  read()('fetchOverviewByCustomer', '/hardware-subscriptions/v1/customers/{p1}/overview');
export const { findTerminatedSubscriptions, getFindTerminatedSubscriptionsQueryKey, getFindTerminatedSubscriptionsQueryOptions, useFindTerminatedSubscriptions } =
  read()('findTerminatedSubscriptions', '/hardware-subscriptions/v1/customers/{p1}/terminated-subscriptions');
/**
 * A POST with a JSON body, so the document comes from a mutation and has no query key to look it
 * up by.
 */
export const { sef, getSefMutationOptions, useSef } =
  write()('POST', 'sef', '/hardware-subscriptions/v1/documents/secci', 'json');
/**
 * The three catalogue reads take no subscription product in their path. Their counterparts under
 * `mobile-subscription-products` do, and are the ones to use when the answer must fit a given
 * product.
 */
export const { findCatalogueDownPaymentProducts, getFindCatalogueDownPaymentProductsQueryKey, getFindCatalogueDownPaymentProductsQueryOptions, useFindCatalogueDownPaymentProducts } =
  read()('findCatalogueDownPaymentProducts', '/hardware-subscriptions/v1/hardware-subscription-products/downpayments-products?');
export const { findCatalogueInsuranceProducts, getFindCatalogueInsuranceProductsQueryKey, getFindCatalogueInsuranceProductsQueryOptions, useFindCatalogueInsuranceProducts } =
  read()('findCatalogueInsuranceProducts', '/hardware-subscriptions/v1/hardware-subscription-products/insurance-products?');
export const { findCatalogueDuvoProducts, getFindCatalogueDuvoProductsQueryKey, getFindCatalogueDuvoProductsQueryOptions, useFindCatalogueDuvoProducts } =
  read()('findCatalogueDuvoProducts', '/hardware-subscriptions/v1/hardware-subscription-products/duvo-products');
/**
 * The type arguments are the answer first and the body second. To type the body, the answer has to
 * be named as well, hence `unknown`: callers must narrow it before using it. For an `imei` of
 * "123" the body `{ newInsuranceProductId: 7 }` is PUT to `insurance-subscriptions/123`.
 */
export const { submitInsuranceProductChange, getSubmitInsuranceProductChangeMutationOptions, useSubmitInsuranceProductChange } =
  write<unknown, InsuranceChange>()('PUT', 'submitInsuranceProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}', 'json');
/**
 * Shares its path with the change above; the method alone makes it a removal. The `imei` says
 * which insurance is meant, so no body format is given.
 */
export const { insuranceProductRemoval, getInsuranceProductRemovalMutationOptions, useInsuranceProductRemoval } =
  write()('DELETE', 'insuranceProductRemoval', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}');
/**
 * Gives the products that the present insurance can be changed to. A `productId` from here is what
 * `InsuranceChange` carries as `newInsuranceProductId`.
 */
export const { findAvailableInsuranceProducts, getFindAvailableInsuranceProductsQueryKey, getFindAvailableInsuranceProductsQueryOptions, useFindAvailableInsuranceProducts } =
  read<AvailableInsurances>()('findAvailableInsuranceProducts', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/available-products', 'record');
/**
 * A campaign change has its own path and its own validation, and its body isn't typed as
 * `InsuranceChange`.
 */
export const { orderInsuranceCampaignProductChange, getOrderInsuranceCampaignProductChangeMutationOptions, useOrderInsuranceCampaignProductChange } =
  write()('POST', 'orderInsuranceCampaignProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/campaigns', 'json');
export const { validateInsuranceCampaignProductChange, getValidateInsuranceCampaignProductChangeMutationOptions, useValidateInsuranceCampaignProductChange } =
  write()('POST', 'validateInsuranceCampaignProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/campaigns/validation', 'json');
/**
 * The answer is a record even though it holds one text, because that text is absent when the
 * insurance has no certificate. It is marked 'private', unlike the other reads in this file.
 */
export const { getProofOfInsurance, getGetProofOfInsuranceQueryKey, getGetProofOfInsuranceQueryOptions, useGetProofOfInsurance } =
  read<ProofOfInsurance>()('getProofOfInsurance', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/proof-of-insurance', 'record', 'private');
/**
 * Takes the same `InsuranceChange` as `submitInsuranceProductChange`, so one record can serve both
 * calls. It is a PUT as well, but on the path with `/validation` added. The answer's
 * `newInsurance` is optional: check for it before showing its price.
 */
export const { validateInsuranceProductChange, getValidateInsuranceProductChangeMutationOptions, useValidateInsuranceProductChange } =
  write<InsuranceChangeValidation, InsuranceChange>()('PUT', 'validateInsuranceProductChange', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/validation', 'json');
/**
 * Sent as a DELETE like the removal itself. The `/validation` segment is all that separates
 * checking from removing, so the path must not be shortened.
 */
export const { validateInsuranceProductRemoval, getValidateInsuranceProductRemovalMutationOptions, useValidateInsuranceProductRemoval } =
  write()('DELETE', 'validateInsuranceProductRemoval', '/hardware-subscriptions/v1/insurance-subscriptions/{imei}/validation');
/**
 * The five reads from here on start from a `subscriptionProductId`, where the insurance operations
 * above start from an `imei`; the two aren't interchangeable.
 */
export const { findAvailableProductsBySubscriptionProduct, getFindAvailableProductsBySubscriptionProductQueryKey, getFindAvailableProductsBySubscriptionProductQueryOptions, useFindAvailableProductsBySubscriptionProduct } =
  read()('findAvailableProductsBySubscriptionProduct', '/hardware-subscriptions/v1/mobile-subscription-products/{subscriptionProductId}/available-products?');
export const { findAvailableDownPaymentByProduct, getFindAvailableDownPaymentByProductQueryKey, getFindAvailableDownPaymentByProductQueryOptions, useFindAvailableDownPaymentByProduct } =
  read()('findAvailableDownPaymentByProduct', '/hardware-subscriptions/v1/mobile-subscription-products/{subscriptionProductId}/downpayment-products?');
export const { findAvailableInsuranceProductsBySubscriptionProduct, getFindAvailableInsuranceProductsBySubscriptionProductQueryKey, getFindAvailableInsuranceProductsBySubscriptionProductQueryOptions, useFindAvailableInsuranceProductsBySubscriptionProduct } =
  read()('findAvailableInsuranceProductsBySubscriptionProduct', '/hardware-subscriptions/v1/mobile-subscription-products/{subscriptionProductId}/insurance-products?');
export const { findAvailableDuvoByProduct, getFindAvailableDuvoByProductQueryKey, getFindAvailableDuvoByProductQueryOptions, useFindAvailableDuvoByProduct } =
  read()('findAvailableDuvoByProduct', '/hardware-subscriptions/v1/mobile-subscription-products/{subscriptionProductId}/duvo-products');
export const { findTradeInProducts, getFindTradeInProductsQueryKey, getFindTradeInProductsQueryOptions, useFindTradeInProducts } =
  read()('findTradeInProducts', '/hardware-subscriptions/v1/mobile-subscription-products/{subscriptionProductId}/tradein-products?');
/**
 * `validateOrder` below posts to this path with `/validation` added, and nothing here makes
 * callers use it first.
 */
export const { submitOrder, getSubmitOrderMutationOptions, useSubmitOrder } =
  write()('POST', 'submitOrder', '/hardware-subscriptions/v1/orders', 'json');
/**
 * Addressed by `salesId` and sent as a PUT, so it works on an order that exists already.
 */
export const { registerDeviceOnOrder, getRegisterDeviceOnOrderMutationOptions, useRegisterDeviceOnOrder } =
  write()('PUT', 'registerDeviceOnOrder', '/hardware-subscriptions/v1/orders/service-orders/{salesId}/device', 'json');
export const { validateOrder, getValidateOrderMutationOptions, useValidateOrder } =
  write()('POST', 'validateOrder', '/hardware-subscriptions/v1/orders/validation', 'json');
export const { ping, getPingQueryKey, getPingQueryOptions, usePing } =
  read()('ping', '/hardware-subscriptions/v1/ping');
/**
 * `texts` is a query parameter: the product descriptions come only when it is "true". Without it
 * each agreement's `texts` is missing, so code that shows descriptions must ask for them.
 */
export const { findDownPaymentSubscriptionsForLoggedInUser, getFindDownPaymentSubscriptionsForLoggedInUserQueryKey, getFindDownPaymentSubscriptionsForLoggedInUserQueryOptions, useFindDownPaymentSubscriptionsForLoggedInUser } =
  read<DownPayments>()('findDownPaymentSubscriptionsForLoggedInUser', '/hardware-subscriptions/v1/users/myself/downpayment-subscriptions?texts', 'record');
/**
 * Its path names no `texts` parameter, unlike the reads of down payments and of
 * `duvo-subscriptions`. `product` and its id may be missing from an entry, and such an insurance
 * can't be shown.
 */
export const { findInsuranceSubscriptionsForLoggedInUser, getFindInsuranceSubscriptionsForLoggedInUserQueryKey, getFindInsuranceSubscriptionsForLoggedInUserQueryOptions, useFindInsuranceSubscriptionsForLoggedInUser } =
  read<Insurances>()('findInsuranceSubscriptionsForLoggedInUser', '/hardware-subscriptions/v1/users/myself/insurance-subscriptions', 'record');
export const { fetchOverviewForUser, getFetchOverviewForUserQueryKey, getFetchOverviewForUserQueryOptions, useFetchOverviewForUser } =
  read()('fetchOverviewForUser', '/hardware-subscriptions/v1/users/myself/overview');
/**
 * Takes `texts` in the same way as the down payments. The `owner` in each agreement is either a
 * person or a company, so check its `type` before reading `firstName` or `name`.
 */
export const { fetchDuvoSubscriptionDetails, getFetchDuvoSubscriptionDetailsQueryKey, getFetchDuvoSubscriptionDetailsQueryOptions, useFetchDuvoSubscriptionDetails } =
  read<DuvoAgreements>()('fetchDuvoSubscriptionDetails', '/hardware-subscriptions/v1/users/myself/duvo-subscriptions?texts', 'record');
