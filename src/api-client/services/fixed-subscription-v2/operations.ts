/*
 * Declares the reads of the v2 subscription service. Each call of `read` takes an operation name
 * and a path and gives back four things named after the operation: the plain call, its query key,
 * its query options and a hook. The empty first call is there for the answer's type, because
 * TypeScript can't infer some type arguments while others are written out.
 */
import { read } from '../../scheme/read';
import type { FixedSubscription, FixedSubscriptions } from './types';

/**
 * The prefix in the name keeps this apart from v1's `getFixedSubscriptions`. `subscriptions` is
 * declared as a list that may be absent, since the service leaves an empty one out.
 */
export const { fixedsubscriptionv2getFixedSubscriptions, getFixedsubscriptionv2getFixedSubscriptionsQueryKey, getFixedsubscriptionv2getFixedSubscriptionsQueryOptions, useFixedsubscriptionv2getFixedSubscriptions } =
  read<FixedSubscriptions>()('fixedsubscriptionv2getFixedSubscriptions', '/fixed-subscription/v2/subscriptions', 'record', { lists: ['subscriptions?'] });
export const { getFixedSubscriptionsByLU, getGetFixedSubscriptionsByLUQueryKey, getGetFixedSubscriptionsByLUQueryOptions, useGetFixedSubscriptionsByLU } =
  read()('getFixedSubscriptionsByLU', '/fixed-subscription/v2/subscriptions/lu/{p1}');
/**
 * Answers with a single `FixedSubscription`, the same type as an element of the list above.
 */
export const { fixedsubscriptionv2getFixedSubscription, getFixedsubscriptionv2getFixedSubscriptionQueryKey, getFixedsubscriptionv2getFixedSubscriptionQueryOptions, useFixedsubscriptionv2getFixedSubscription } =
  read<FixedSubscription>()('fixedsubscriptionv2getFixedSubscription', '/fixed-subscription/v2/subscriptions/{subscriptionId}', 'record');
export const { getSubscriptionProducts, getGetSubscriptionProductsQueryKey, getGetSubscriptionProductsQueryOptions, useGetSubscriptionProducts } =
  read()('getSubscriptionProducts', '/fixed-subscription/v2/subscriptions/{subscriptionId}/products');
export const { fixedsubscriptionv2getFixedSubscriptionForValueChain, getFixedsubscriptionv2getFixedSubscriptionForValueChainQueryKey, getFixedsubscriptionv2getFixedSubscriptionForValueChainQueryOptions, useFixedsubscriptionv2getFixedSubscriptionForValueChain } =
  read()('fixedsubscriptionv2getFixedSubscriptionForValueChain', '/fixed-subscription/v2/subscriptions/{subscriptionId}/valuechain/{p2}?');
