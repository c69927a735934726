import { useHasNotificationPermission } from '@/access/push/notificationPermission';
import { usePreference } from '@/core/preferences/usePreference';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import {
  allowNotifications,
  makeNotificationPermissionCard,
} from '@/screens/inbox/model/notificationPermissionCard';
import { useJorvoTipsCard } from '@/screens/internet-and-tv/model/useJorvoTipsCard';
import { makeLoadingFrontPagePromoCard } from '../promotions/makeFrontPagePromoCard';
import { useGetGlenvoPromoCard } from '../promotions/useGetGlenvoPromoCard';
import { useGetZerudaruverPromoCard } from '../promotions/useGetZerudaruverPromoCard';
import type {
  ContactInfoReminderCard,
  GeneralPromo,
  NotificationPermissionsCard,
  PromotedFeaturesResult,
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

function usePermissionCard({ shouldHide, closeButtonTapped }: NotificationPermissionsCard): OptionalItem {
  const hasPermission = useHasNotificationPermission();
  if (shouldHide) return undefined;
  // The card closes even if the user refuses the permission.
  const activate = () => void allowNotifications(hasPermission).finally(closeButtonTapped);
  return makeNotificationPermissionCard({
    onActivate: activate,
    onDismiss: closeButtonTapped,
    hasShadow: true,
  });
}

const makeContactInfoCard = ({ title, description, onDismiss, button }: ContactInfoReminderCard) =>
  makeFeedbackCard(title, description, 'info', {
    onDismiss,
    key: 'contactInfoUpdate',
    primaryAction: button,
    shadow: 'S',
  });

interface NotificationSources {
  navigation: ScreenProps<'PersonalOverview'>['navigation'];
  isFrontPageLoading: boolean;
  segment: SegmentKey | undefined;
  subscriptionInView: SubscriptionInView | undefined;
  notificationPermissionsCard: NotificationPermissionsCard;
  contactInfoReminderCard: ContactInfoReminderCard;
  recommendedProducts: RecommendedProductsResult;
  generalPromos: GeneralPromo[];
  promotedFeatures: PromotedFeaturesResult;
  roamingAbroad: RoamingAbroadResult;
  onboardingPromoCard: OptionalItem;
}

/** The cards between the subscriptions and the rest of the page, for the segment and the subscription in view. */
export function useNotificationsCarouselContent({
  navigation,
  isFrontPageLoading,
  segment,
  subscriptionInView,
  notificationPermissionsCard,
  contactInfoReminderCard,
  recommendedProducts,
  generalPromos,
  promotedFeatures,
  roamingAbroad,
  onboardingPromoCard,
}: NotificationSources): { content: ContentItem[]; isLoading: boolean } {
  const [expiryTimes, setExpiryTimes] = usePreference('cardExpiryTimes', true);
  const pendingOrders = useGetPendingOrdersForMobile();
  const tvTips = useJorvoTipsCard({ dismissable: true });
  const permission = usePermissionCard(notificationPermissionsCard);
  const id = subscriptionInView?.id;
  const glenvo = useGetGlenvoPromoCard(subscriptionInView, (params) =>
    navigation.navigate('GlenvoPromoScreen', params),
  );
  // Only active mobile subscriptions have a product id. The service knows no other ids.
  const msisdn = subscriptionInView?.subscriptionProductId === undefined ? undefined : id;
  const zerudaruver = useGetZerudaruverPromoCard(msisdn, () => navigation.navigate('ZerudaruverPromoScreen'));

  const isLoading =
    isFrontPageLoading ||
    [contactInfoReminderCard, recommendedProducts, promotedFeatures, roamingAbroad].some(
      (source) => source.isLoading,
    ) ||
    glenvo.isPending ||
    zerudaruver.isPending;
  if (isLoading) return { content: [makeLoadingFrontPagePromoCard('loading_notifications')], isLoading };

  const content = arrangeNotifications(segment, {
    zerudaruver: zerudaruver.card,
    glenvo: glenvo.card,
    onboarding: onboardingPromoCard,
    porting: makePortingWelcomeCard({
      pendingOrders: pendingOrders.data ?? [],
      msisdnInView: id,
      openPortingStatus: (params) => navigation.navigate('PortingSimStatusScreen', params),
      expiryTimes,
      setExpiryTimes,
      isLoading: pendingOrders.isPending,
    }),
    permission,
    contactInfo: contactInfoReminderCard.showCard ? makeContactInfoCard(contactInfoReminderCard) : undefined,
    general: generalPromos,
    recommended: makeRecommendedProductCards({
      recommendedProducts: recommendedProducts.products,
      onNavigateToServiceDetails: (params) => navigation.navigate('ServiceDetailScreen', params),
      subscriptionInView: id,
      onDismissProduct: recommendedProducts.onDismissProduct,
      isLoading: recommendedProducts.isLoading,
    }),
    promoted: id
      ? makePromotedProductCards(
          promotedFeatures.products,
          (params) => navigation.navigate('PromotedFeatureScreen', params),
          promotedFeatures.onDismiss,
          promotedFeatures.isLoading,
        )
      : [],
    roaming: makeRoamingAbroadInfoCard(roamingAbroad, id, (params) =>
      navigation.navigate('DataPurchaseScreen', params),
    ),
    tvTips,
  });
  return { content, isLoading };
}
