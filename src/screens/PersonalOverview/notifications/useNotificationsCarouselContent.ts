import type { ContentItem } from '@/framework/content/types';
import type { RouteParams } from '@/framework/navigation/types';
import type {
  ContactInfoReminderCard,
  GeneralPromo,
  NotificationPermissionsCard,
  PortingSimParams,
  PromotedFeaturesResult,
  RecommendedProduct,
  RecommendedProductsResult,
  RoamingAbroadResult,
  SegmentKey,
  SubscriptionInView,
} from '../types';

/** The cards between the subscriptions and the rest of the page, for the segment and the subscription in view. */
export const useNotificationsCarouselContent = (
  isFrontPageLoading: boolean,
  _segment: SegmentKey | undefined,
  _subscriptionInView: SubscriptionInView | undefined,
  _notificationPermissionsCard: NotificationPermissionsCard,
  _contactInfoReminderCard: ContactInfoReminderCard,
  _recommendedProducts: RecommendedProductsResult,
  _generalPromos: GeneralPromo[],
  _onNavigateToServiceDetails: (product: RecommendedProduct) => void,
  _promotedFeatures: PromotedFeaturesResult,
  _onNavigateToPromotedFeature: (params: RouteParams<'PromotedFeatureScreen'>) => void,
  _roamingAbroad: RoamingAbroadResult,
  _onNavigateToDataPurchase: (params: RouteParams<'DataPurchaseScreen'>) => void,
  _onNavigateToPortingSimStatusScreen: (params: PortingSimParams) => void,
  _onboardingPromoCard: ContentItem,
  _onNavigateToGlenvoPromoScreen: (params: RouteParams<'GlenvoPromoScreen'>) => void,
  _onNavigateToZerudaruverPromoScreen: () => void,
): { content: ContentItem[]; isLoading: boolean } => ({ content: [], isLoading: isFrontPageLoading });
