import { useGetMobileSubscription, useGetSubscriptionProductsTheUserCanChangeTo } from '@/api-client';
import type {
  MobileSubscription,
  SubscriptionProduct,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useFeature } from '@/core/remote-config/useFeature';
import { isGlenvoSubscription } from '@/screens/security/model/products/glenvo';
import { isAwaited, type Reading } from '@/screens/shared/reading/queryState';

/** The security plan that the subscription can change to: only for its owner, and not during a quarantine. */
export function findGlenvoOffer(
  subscription: Pick<MobileSubscription, 'roles' | 'quarantineInfo'> | undefined,
  families: SubscriptionProductFamily[] | undefined,
): SubscriptionProduct | undefined {
  if (!subscription?.roles.includes('OWNER') || subscription.quarantineInfo?.isQuarantined) return undefined;
  return families
    ?.map(({ subscriptions = [] }) => subscriptions)
    .filter((plans) => plans.some(({ isSubscribed }) => !isSubscribed))
    .flat()
    .find(({ subscriptionProductId }) => isGlenvoSubscription(subscriptionProductId));
}

export interface GlenvoPromoCardData {
  targetSubscription?: SubscriptionProduct;
  currentSubscription?: Partial<Pick<MobileSubscription, 'subscriptionProductId' | 'subscriptionType'>>;
  isPending: boolean;
  /** What the offer is made of. */
  reads: (Reading<unknown> & { isLoading: boolean })[];
}

export function useGetGlenvoPromoCardData(subscription?: {
  id?: string;
  subscriptionProductId?: number | string;
}): GlenvoPromoCardData {
  const { id, subscriptionProductId } = subscription ?? {};
  const isShown = useFeature('featureFlagShowGlenvo');
  const isPromoted = useFeature('featureFlagShowGlenvoPromoCard');
  const enabled = isShown && isPromoted && !!id && !isGlenvoSubscription(subscriptionProductId);
  const endUserId = id && getPrefixForMsisdn(id);
  const current = useGetMobileSubscription(endUserId, undefined, { query: { enabled } });
  const alternatives = useGetSubscriptionProductsTheUserCanChangeTo(endUserId, undefined, {
    query: { enabled },
  });
  if (!enabled) return { isPending: false, reads: [] };
  const reads = [current, alternatives];
  return {
    reads,
    targetSubscription: findGlenvoOffer(current.data, alternatives.data),
    currentSubscription: {
      subscriptionProductId: current.data?.subscriptionProductId,
      subscriptionType: current.data?.subscriptionType,
    },
    isPending: reads.some(isAwaited),
  };
}
