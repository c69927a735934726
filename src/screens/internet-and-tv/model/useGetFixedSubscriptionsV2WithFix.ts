import { useFixedsubscriptionv2getFixedSubscriptions } from '@/api-client';
import type {
  FixedSubscription,
  FixedSubscriptions,
} from '@/api-client/services/fixed-subscription-v2/types';

type CompleteList = FixedSubscriptions & { subscriptions: FixedSubscription[] };

const withSubscriptions = ({ subscriptions = [], ...answer }: FixedSubscriptions): CompleteList => ({
  ...answer,
  subscriptions,
});

/** The customer's internet and TV subscriptions. Where the service leaves the list out, it is empty. */
export const useGetFixedSubscriptionsV2WithFix = (enabled = true) =>
  useFixedsubscriptionv2getFixedSubscriptions({ query: { enabled, select: withSubscriptions } });
