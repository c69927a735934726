/*
 * Declares the calls for security products in two parallel sets: one under `management/products`,
 * the other directly under `products`. Just the second set and the status read have types. In
 * both, a `POST` without a subscription id orders anew, and a `POST` with one applies to that
 * subscription. Offers follow the same split, so the offers read and the order that follows should
 * come from the same set and the same form of path.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type {
  ConsumerSecurityStatus,
  SecurityOffers,
  SecurityOrderRequest,
  SecurityOrderResult,
  SecuritySubscription,
} from './types';

/**
 * A search, but its criteria go in a `POST` body, so it is built with `write` and has mutation
 * helpers.
 */
export const { findCustomerInsurance, getFindCustomerInsuranceMutationOptions, useFindCustomerInsurance } =
  write()('POST', 'findCustomerInsurance', '/security-subscriptions/v1/insurance/search', 'json');
/**
 * The operation name carries the service and version as a prefix, and the helper names repeat it
 * with a capital, as in `useSecuritysubscriptionsv1getProducts`. The name string and the exported
 * names have to change together.
 */
export const { securitysubscriptionsv1getProducts, getSecuritysubscriptionsv1getProductsQueryKey, getSecuritysubscriptionsv1getProductsQueryOptions, useSecuritysubscriptionsv1getProducts } =
  read()('securitysubscriptionsv1getProducts', '/security-subscriptions/v1/management/products');
export const { postConsumerProductsManagement, getPostConsumerProductsManagementMutationOptions, usePostConsumerProductsManagement } =
  write()('POST', 'postConsumerProductsManagement', '/security-subscriptions/v1/management/products', 'json');
export const { getConsumerProductsManagement, getGetConsumerProductsManagementQueryKey, getGetConsumerProductsManagementQueryOptions, useGetConsumerProductsManagement } =
  read()('getConsumerProductsManagement', '/security-subscriptions/v1/management/products/offers');
/**
 * Has the order's path with `/validate` added, so checking an order and placing it are two
 * separate calls.
 */
export const { postConsumerProductsManagementValidate, getPostConsumerProductsManagementValidateMutationOptions, usePostConsumerProductsManagementValidate } =
  write()('POST', 'postConsumerProductsManagementValidate', '/security-subscriptions/v1/management/products/validate', 'json');
export const { orderForProductManagement, getOrderForProductManagementMutationOptions, useOrderForProductManagement } =
  write()('POST', 'orderForProductManagement', '/security-subscriptions/v1/management/products/{subscriptionId}', 'json');
/**
 * Shares its path with `orderForProductManagement`; just the method separates ordering on a
 * subscription from deleting it.
 */
export const { deleteProductsManagement, getDeleteProductsManagementMutationOptions, useDeleteProductsManagement } =
  write()('DELETE', 'deleteProductsManagement', '/security-subscriptions/v1/management/products/{subscriptionId}');
export const { getOffersForProductManagement, getGetOffersForProductManagementQueryKey, getGetOffersForProductManagementQueryOptions, useGetOffersForProductManagement } =
  read()('getOffersForProductManagement', '/security-subscriptions/v1/management/products/{subscriptionId}/offers');
/**
 * This check is itself a `DELETE`, told apart from `deleteProductsManagement` by the last segment
 * alone. Without `/validate` the same call would be the deletion.
 */
export const { validateDeleteProductsManagement, getValidateDeleteProductsManagementMutationOptions, useValidateDeleteProductsManagement } =
  write()('DELETE', 'validateDeleteProductsManagement', '/security-subscriptions/v1/management/products/{subscriptionId}/validate');
/**
 * Answers with an array of subscriptions, while the offers and the status further down are single
 * objects.
 */
export const { getSubscribedSubscriptions, getGetSubscribedSubscriptionsQueryKey, getGetSubscribedSubscriptionsQueryOptions, useGetSubscribedSubscriptions } =
  read<SecuritySubscription[]>()('getSubscribedSubscriptions', '/security-subscriptions/v1/products', 'list');
/**
 * Uses the same request and answer types as `postForProductId`, so the compiler won't notice if
 * one is used for the other. This one names no subscription in its path.
 */
export const { postConsumerProduct, getPostConsumerProductMutationOptions, usePostConsumerProduct } =
  write<SecurityOrderResult, SecurityOrderRequest>()('POST', 'postConsumerProduct', '/security-subscriptions/v1/products', 'json');
export const { getConsumerProducts, getGetConsumerProductsQueryKey, getGetConsumerProductsQueryOptions, useGetConsumerProducts } =
  read<SecurityOffers>()('getConsumerProducts', '/security-subscriptions/v1/products/offers?', 'record');
/**
 * `subscriptionId` goes in the path, beside the body, and ties the order to a subscription that
 * exists.
 */
export const { postForProductId, getPostForProductIdMutationOptions, usePostForProductId } =
  write<SecurityOrderResult, SecurityOrderRequest>()('POST', 'postForProductId', '/security-subscriptions/v1/products/{subscriptionId}', 'json');
/**
 * Validation is a query parameter here, not a path of its own as under `management`. Method and
 * path are the same with and without `isValidation`, so a caller that means just to check must be
 * sure to pass it.
 */
export const { deleteConsumerProduct, getDeleteConsumerProductMutationOptions, useDeleteConsumerProduct } =
  write<unknown>()('DELETE', 'deleteConsumerProduct', '/security-subscriptions/v1/products/{subscriptionId}?isValidation');
/**
 * Gives the same `SecurityOffers` as `getConsumerProducts`, but for one subscription, so a screen
 * can show both answers with the same code.
 */
export const { getProductOffers, getGetProductOffersQueryKey, getGetProductOffersQueryOptions, useGetProductOffers } =
  read<SecurityOffers>()('getProductOffers', '/security-subscriptions/v1/products/{subscriptionId}/offers', 'record');
export const { getConsumerSecurityStatus, getGetConsumerSecurityStatusQueryKey, getGetConsumerSecurityStatusQueryOptions, useGetConsumerSecurityStatus } =
  read<ConsumerSecurityStatus>()('getConsumerSecurityStatus', '/security-subscriptions/v1/status', 'record');
