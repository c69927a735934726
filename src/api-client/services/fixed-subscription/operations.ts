/*
 * Declares the operations of the v1 subscription service: reads of subscriptions with their
 * products, offers, persons, documents and equipment, and one search that is sent as a POST. The
 * strings handed to `read` and `write` decide the names that can be destructured, so an
 * operation's name and its exports must change together. Reads give a query key, query options and
 * a hook; the search gives mutation options and a hook, but no key. Where no type is given, the
 * answer has the default type of `read` or `write`.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { FixedDevices, FixedSubscriptionPerson } from './types';

/**
 * The doubled "getGet" comes from putting "get" before the capitalised operation name:
 * `getCircuitIdsForSubscriptions` becomes `getGetCircuitIdsForSubscriptionsQueryKey`.
 */
export const { getCircuitIdsForSubscriptions, getGetCircuitIdsForSubscriptionsQueryKey, getGetCircuitIdsForSubscriptionsQueryOptions, useGetCircuitIdsForSubscriptions } =
  read()('getCircuitIdsForSubscriptions', '/fixed-subscription/v1/circuits');
/**
 * The answer is a record around the list, not the list itself. Unlike v2's `subscriptions?`,
 * `devices` is named without a question mark, which matches its type, where it is required.
 */
export const { getFixedDevices, getGetFixedDevicesQueryKey, getGetFixedDevicesQueryOptions, useGetFixedDevices } =
  read<FixedDevices>()('getFixedDevices', '/fixed-subscription/v1/devices', 'record', { lists: ['devices'] });
export const { getDocuments, getGetDocumentsQueryKey, getGetDocumentsQueryOptions, useGetDocuments } =
  read()('getDocuments', '/fixed-subscription/v1/documents');
export const { getDocument, getGetDocumentQueryKey, getGetDocumentQueryOptions, useGetDocument } =
  read()('getDocument', '/fixed-subscription/v1/documents/{p1}');
/**
 * In this file 'private' is set on this read and on those of the owner, payer and user. It comes
 * third here because no 'record' precedes it; in the other three it is the fourth argument.
 */
export const { getPdfDocument, getGetPdfDocumentQueryKey, getGetPdfDocumentQueryOptions, useGetPdfDocument } =
  read()('getPdfDocument', '/fixed-subscription/v1/documents/{p1}/pdf', 'private');
export const { getFixedSubscriptionsSortedByAddress, getGetFixedSubscriptionsSortedByAddressQueryKey, getGetFixedSubscriptionsSortedByAddressQueryOptions, useGetFixedSubscriptionsSortedByAddress } =
  read()('getFixedSubscriptionsSortedByAddress', '/fixed-subscription/v1/installations');
export const { getShipments, getGetShipmentsQueryKey, getGetShipmentsQueryOptions, useGetShipments } =
  read()('getShipments', '/fixed-subscription/v1/installations/shippingorders');
export const { getFixedSubscriptions, getGetFixedSubscriptionsQueryKey, getGetFixedSubscriptionsQueryOptions, useGetFixedSubscriptions } =
  read()('getFixedSubscriptions', '/fixed-subscription/v1/subscriptions');
export const { getFixedSubscription, getGetFixedSubscriptionQueryKey, getGetFixedSubscriptionQueryOptions, useGetFixedSubscription } =
  read()('getFixedSubscription', '/fixed-subscription/v1/subscriptions/{subscriptionId}');
/**
 * The service and version are part of the name, which keeps the hook from being a bare
 * `useOffers`-like name; the path itself follows the same pattern as its neighbours.
 */
export const { fixedsubscriptionv1getOffers, getFixedsubscriptionv1getOffersQueryKey, getFixedsubscriptionv1getOffersQueryOptions, useFixedsubscriptionv1getOffers } =
  read()('fixedsubscriptionv1getOffers', '/fixed-subscription/v1/subscriptions/{subscriptionId}/offers');
/**
 * This path also fits the pattern of `getOffer` below: a `p2` of "addons" there would give exactly
 * this address. The fixed segment therefore needs its own operation.
 */
export const { getAddonOffers, getGetAddonOffersQueryKey, getGetAddonOffersQueryOptions, useGetAddonOffers } =
  read()('getAddonOffers', '/fixed-subscription/v1/subscriptions/{subscriptionId}/offers/addons');
export const { getOffer, getGetOfferQueryKey, getGetOfferQueryOptions, useGetOffer } =
  read()('getOffer', '/fixed-subscription/v1/subscriptions/{subscriptionId}/offers/{p2}');
/**
 * The owner, payer and user reads share one type, `FixedSubscriptionPerson`, and differ in the
 * last path segment. Each has its own query key, so a subscription's three persons are separate
 * queries even when they are the same person.
 */
export const { getOwnerDetails, getGetOwnerDetailsQueryKey, getGetOwnerDetailsQueryOptions, useGetOwnerDetails } =
  read<FixedSubscriptionPerson>()('getOwnerDetails', '/fixed-subscription/v1/subscriptions/{subscriptionId}/owner', 'record', 'private');
export const { getPayerDetails, getGetPayerDetailsQueryKey, getGetPayerDetailsQueryOptions, useGetPayerDetails } =
  read<FixedSubscriptionPerson>()('getPayerDetails', '/fixed-subscription/v1/subscriptions/{subscriptionId}/payer', 'record', 'private');
export const { getPricesForSubscription, getGetPricesForSubscriptionQueryKey, getGetPricesForSubscriptionQueryOptions, useGetPricesForSubscription } =
  read()('getPricesForSubscription', '/fixed-subscription/v1/subscriptions/{subscriptionId}/prices');
export const { getProducts, getGetProductsQueryKey, getGetProductsQueryOptions, useGetProducts } =
  read()('getProducts', '/fixed-subscription/v1/subscriptions/{subscriptionId}/products');
export const { getProduct, getGetProductQueryKey, getGetProductQueryOptions, useGetProduct } =
  read()('getProduct', '/fixed-subscription/v1/subscriptions/{subscriptionId}/products/{p2}');
/**
 * Takes the same two marks as the owner and payer reads; a change to how persons are read has to
 * be made in all three.
 */
export const { getUserDetails, getGetUserDetailsQueryKey, getGetUserDetailsQueryOptions, useGetUserDetails } =
  read<FixedSubscriptionPerson>()('getUserDetails', '/fixed-subscription/v1/subscriptions/{subscriptionId}/user', 'record', 'private');
/**
 * v2 has a read with the same path shape, whose exports carry the `fixedsubscriptionv2` prefix.
 * The two differ in version, so their answers shouldn't be taken for one another.
 */
export const { getFixedSubscriptionForValueChain, getGetFixedSubscriptionForValueChainQueryKey, getGetFixedSubscriptionForValueChainQueryOptions, useGetFixedSubscriptionForValueChain } =
  read()('getFixedSubscriptionForValueChain', '/fixed-subscription/v1/subscriptions/{subscriptionId}/valuechain/{p2}?');
export const { getSubscriptionData, getGetSubscriptionDataQueryKey, getGetSubscriptionDataQueryOptions, useGetSubscriptionData } =
  read()('getSubscriptionData', '/fixed-subscription/v1/subscriptions/{subscriptionId}/data?');
export const { getTvInformationAllSubscriptions, getGetTvInformationAllSubscriptionsQueryKey, getGetTvInformationAllSubscriptionsQueryOptions, useGetTvInformationAllSubscriptions } =
  read()('getTvInformationAllSubscriptions', '/fixed-subscription/v1/jorvo');
export const { getTvInformationForSubscription, getGetTvInformationForSubscriptionQueryKey, getGetTvInformationForSubscriptionQueryOptions, useGetTvInformationForSubscription } =
  read()('getTvInformationForSubscription', '/fixed-subscription/v1/jorvo/{p1}');
export const { getWanSubscriptions, getGetWanSubscriptionsQueryKey, getGetWanSubscriptionsQueryOptions, useGetWanSubscriptions } =
  read()('getWanSubscriptions', '/fixed-subscription/v1/wan/subscriptions?');
/**
 * A search changes nothing by its name, but it is declared with `write` because its criteria
 * travel in a JSON body. Callers therefore get a mutation that they trigger themselves, not a
 * query that runs when a component mounts.
 */
export const { searchWanSubscriptions, getSearchWanSubscriptionsMutationOptions, useSearchWanSubscriptions } =
  write()('POST', 'searchWanSubscriptions', '/fixed-subscription/v1/wan/subscriptions/search', 'json');
/**
 * With a `p1` of "search" this path would equal that of the search above; the HTTP method is what
 * tells the two apart.
 */
export const { getWanSubscription, getGetWanSubscriptionQueryKey, getGetWanSubscriptionQueryOptions, useGetWanSubscription } =
  read()('getWanSubscription', '/fixed-subscription/v1/wan/subscriptions/{p1}');
