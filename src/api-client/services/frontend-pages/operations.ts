/*
 * Declares four reads that serve particular pages. Each path names a `language` query parameter,
 * so the texts of an answer can depend on it, and a caller that shows two languages needs two
 * requests. None of them names an answer type.
 */
import { read } from '../../scheme/read';

export const { frontendpagesv1getSubscriptions, getFrontendpagesv1getSubscriptionsQueryKey, getFrontendpagesv1getSubscriptionsQueryOptions, useFrontendpagesv1getSubscriptions } =
  read()('frontendpagesv1getSubscriptions', '/frontend-pages/v1/zuveverur/subscriptions?language');
export const { getSubscriptionForZuVeverur, getGetSubscriptionForZuVeverurQueryKey, getGetSubscriptionForZuVeverurQueryOptions, useGetSubscriptionForZuVeverur } =
  read()('getSubscriptionForZuVeverur', '/frontend-pages/v1/zuveverur/subscriptions/{p1}?language');
/**
 * Extends the path of the single subscription above by one segment, and takes the same `p1` and
 * `language`.
 */
export const { getDataCircles, getGetDataCirclesQueryKey, getGetDataCirclesQueryOptions, useGetDataCircles } =
  read()('getDataCircles', '/frontend-pages/v1/zuveverur/subscriptions/{p1}/datacircles?language');
export const { getSubscriptionForDuVoruzorUzeda, getGetSubscriptionForDuVoruzorUzedaQueryKey, getGetSubscriptionForDuVoruzorUzedaQueryOptions, useGetSubscriptionForDuVoruzorUzeda } =
  read()('getSubscriptionForDuVoruzorUzeda', '/frontend-pages/v1/duvoruzoruzeda/subscriptions/{p1}?language');
