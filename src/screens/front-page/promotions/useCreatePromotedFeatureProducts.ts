import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { isOfferedUntil } from '@/core/preferences/cardExpiry';
import { usePreference } from '@/core/preferences/usePreference';
import { dismissalKeys } from '../dismissals';
import type { PromotedFeaturesResult } from '../types';

/** The features of subscriptions that the customer owns and somebody else uses. */
export function useCreatePromotedFeatureProducts(
  subscriptions: Pick<MobileSubscription, 'msisdn' | 'promotedFeature'>[],
): {
  promotedFeatures: PromotedFeaturesResult['products'];
  onDismissFeature: PromotedFeaturesResult['onDismiss'];
} {
  const [times, setTimes] = usePreference('cardExpiryTimes', true);
  return {
    promotedFeatures: subscriptions.flatMap(({ msisdn, promotedFeature }) => {
      const { header = '' } = promotedFeature ?? {};
      return promotedFeature && isOfferedUntil(times[dismissalKeys.promotedFeature(header, msisdn)])
        ? { ...promotedFeature, header, msisdn }
        : [];
    }),
    onDismissFeature: (header, msisdn) =>
      setTimes((latest) => ({ ...latest, [dismissalKeys.promotedFeature(header, msisdn)]: 0 })),
  };
}
