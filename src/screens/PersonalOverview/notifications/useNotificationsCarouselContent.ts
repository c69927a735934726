import { useHasNotificationPermission } from '@/access/push/notificationPermission';
import { usePreference } from '@/core/preferences/usePreference';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { RouteParams } from '@/framework/navigation/types';
import { useJorvoTipsCard } from '@/screens/FTVSubscriptionOverview/model/useJorvoTipsCard';
import {
  allowNotifications,
  makeNotificationPermissionCard,
} from '@/screens/Inbox/model/notificationPermissionCard';
import { makeLoadingFrontPagePromoCard } from '../promotions/makeFrontPagePromoCard';
import { useGetGlenvoPromoCard } from '../promotions/useGetGlenvoPromoCard';
import { useGetZerudaruverPromoCard } from '../promotions/useGetZerudaruverPromoCard';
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
import { arrangeNotifications } from './arrangeNotifications';
import { makePortingWelcomeCard } from './makePortingWelcomeCard';
import { makePromotedProductCards } from './makePromotedProductCards';
import { makeRecommendedProductCards } from './makeRecommendedProductCards';
import { makeRoamingAbroadInfoCard } from './makeRoamingAbroadInfoCard';
import { useGetPendingOrdersForMobile } from './useGetPendingOrdersForMobile';

const none: ContentItem = { type: 'none' };

function usePermissionCard({ shouldHide, closeButtonTapped }: NotificationPermissionsCard): ContentItem {
  const hasPermission = useHasNotificationPermission();
  if (shouldHide) return none;
  // The card closes even if the user refuses the permission.
  const activate = () => void allowNotifications(hasPermission).finally(closeButtonTapped);
  return makeNotificationPermissionCard(activate, closeButtonTapped, true);
}

const makeContactInfoCard = ({ title, description, onDismiss, button }: ContactInfoReminderCard) =>
  makeFeedbackCard(title, description, 'info', {
    onDismiss,
    key: 'contactInfoUpdate',
    primaryAction: button,
    shadow: 'S',
  });

/** The cards between the subscriptions and the rest of the page, for the segment and the subscription in view. */
export function useNotificationsCarouselContent(
  isFrontPageLoading: boolean,
  segment: SegmentKey | undefined,
  subscriptionInView: SubscriptionInView | undefined,
  notificationPermissionsCard: NotificationPermissionsCard,
  contactInfoReminderCard: ContactInfoReminderCard,
  recommendedProducts: RecommendedProductsResult,
  generalPromos: GeneralPromo[],
  onNavigateToServiceDetails: (product: RecommendedProduct) => void,
  promotedFeatures: PromotedFeaturesResult,
  onNavigateToPromotedFeature: (params: RouteParams<'PromotedFeatureScreen'>) => void,
  roamingAbroad: RoamingAbroadResult,
  onNavigateToDataPurchase: (params: RouteParams<'DataPurchaseScreen'>) => void,
  onNavigateToPortingSimStatusScreen: (params: PortingSimParams) => void,
  onboardingPromoCard: ContentItem,
  onNavigateToGlenvoPromoScreen: (params: RouteParams<'GlenvoPromoScreen'>) => void,
  onNavigateToZerudaruverPromoScreen: () => void,
): { content: ContentItem[]; isLoading: boolean } {
  const [expiryTimes, setExpiryTimes] = usePreference('cardExpiryTimes', true);
  const pendingOrders = useGetPendingOrdersForMobile();
  const tvTips = useJorvoTipsCard({ dismissable: true });
  const permission = usePermissionCard(notificationPermissionsCard);
  const id = subscriptionInView?.id;
  const security = useGetGlenvoPromoCard(subscriptionInView, onNavigateToGlenvoPromoScreen);
  // Only a mobile subscription in place has a plan; other ids aren't numbers that the service knows.
  const msisdn = subscriptionInView?.subscriptionProductId === undefined ? undefined : id;
  const aksmoRules = useGetZerudaruverPromoCard(msisdn, onNavigateToZerudaruverPromoScreen);

  const isLoading =
    isFrontPageLoading ||
    [contactInfoReminderCard, recommendedProducts, promotedFeatures, roamingAbroad].some(
      (source) => source.isLoading,
    ) ||
    security.isPending ||
    aksmoRules.isPending;
  if (isLoading) return { content: [makeLoadingFrontPagePromoCard('loading_notifications')], isLoading };

  const content = arrangeNotifications(segment, {
    aksmoRules: aksmoRules.card,
    security: security.card,
    onboarding: onboardingPromoCard,
    porting: makePortingWelcomeCard(
      pendingOrders.data ?? [],
      id,
      onNavigateToPortingSimStatusScreen,
      expiryTimes,
      setExpiryTimes,
      pendingOrders.isPending,
    ),
    permission,
    contactInfo: contactInfoReminderCard.showCard ? makeContactInfoCard(contactInfoReminderCard) : none,
    general: generalPromos,
    recommended: makeRecommendedProductCards({
      recommendedProducts: recommendedProducts.products,
      onNavigateToServiceDetails,
      subscriptionInView: id,
      onDismissProduct: recommendedProducts.onDismissProduct,
      isLoading: recommendedProducts.isLoading,
    }),
    promoted: id
      ? makePromotedProductCards(
          promotedFeatures.products,
          onNavigateToPromotedFeature,
          promotedFeatures.onDismiss,
          promotedFeatures.isLoading,
        )
      : [],
    roaming: makeRoamingAbroadInfoCard(roamingAbroad, id, onNavigateToDataPurchase),
    tvTips,
  });
  return { content, isLoading };
}
