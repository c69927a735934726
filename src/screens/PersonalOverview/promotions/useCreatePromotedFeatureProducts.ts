import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { PromotedFeaturesResult } from '../types';

/** The features of subscriptions that the customer owns and somebody else uses. */
export const useCreatePromotedFeatureProducts = (
  _subscriptions: MobileSubscription[],
): {
  promotedFeatures: PromotedFeaturesResult['products'];
  onDismissFeature: PromotedFeaturesResult['onDismiss'];
} => ({ promotedFeatures: [], onDismissFeature: () => {} });
