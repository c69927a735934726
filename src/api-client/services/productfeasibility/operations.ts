/*
 * Reads offers for fixed connections, by address, by subscription or by both. Just the read by
 * subscription alone has a typed answer, `SubscriptionOffers`.
 */
import { read } from '../../scheme/read';
import type { SubscriptionOffers } from './types';

export const { getOffersForAddress, getGetOffersForAddressQueryKey, getGetOffersForAddressQueryOptions, useGetOffersForAddress } =
  read()('getOffersForAddress', '/productfeasibility/v2/address/{addressId}/offers?');
/**
 * Differs from `getOffersForAddress` in its path by the last segment, `new`.
 */
export const { getOffersForAddressDeprecated, getGetOffersForAddressDeprecatedQueryKey, getGetOffersForAddressDeprecatedQueryOptions, useGetOffersForAddressDeprecated } =
  read()('getOffersForAddressDeprecated', '/productfeasibility/v2/address/{addressId}/offers/new?');
/**
 * Needs both ids: the subscription that moves and the address it moves to.
 */
export const { getMoveOffersForSubscription, getGetMoveOffersForSubscriptionQueryKey, getGetMoveOffersForSubscriptionQueryOptions, useGetMoveOffersForSubscription } =
  read()('getMoveOffersForSubscription', '/productfeasibility/v2/subscription/{subscriptionId}/address/{addressId}/offers');
/**
 * `existingTechOffers` may be missing from the answer, so a caller has to handle that as well as
 * an empty list.
 */
export const { getAllOffersForSubscription, getGetAllOffersForSubscriptionQueryKey, getGetAllOffersForSubscriptionQueryOptions, useGetAllOffersForSubscription } =
  read<SubscriptionOffers>()('getAllOffersForSubscription', '/productfeasibility/v2/subscription/{subscriptionId}/offers?', 'record');
