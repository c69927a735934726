import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { useDismissals } from '@/core/preferences/useDismissals';
import { dismissalKeys } from '../dismissals';
import type { PromotedFeaturesResult } from '../types';

/** The features of subscriptions that the customer owns and somebody else uses. */
export function useCreatePromotedFeatureProducts(
  subscriptions: Pick<MobileSubscription, 'msisdn' | 'promotedFeature'>[],
): {
  promotedFeatures: PromotedFeaturesResult['products'];
  onDismissFeature: PromotedFeaturesResult['onDismiss'];
} {
  const { isDismissed, dismiss } = useDismissals(true);
  return {
    promotedFeatures: subscriptions.flatMap(({ msisdn, promotedFeature }) => {
      const { header = '' } = promotedFeature ?? {};
      return promotedFeature && !isDismissed(dismissalKeys.promotedFeature(header, msisdn))
        ? { ...promotedFeature, header, msisdn }
        : [];
    }),
    onDismissFeature: (header, msisdn) => dismiss(dismissalKeys.promotedFeature(header, msisdn)),
  };
}
