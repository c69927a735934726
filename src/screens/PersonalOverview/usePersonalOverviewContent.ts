import { useQueries } from '@tanstack/react-query';
import { useState } from 'react';
import {
  getInfoQueryOptions,
  useFetchDuvoSubscriptionDetails,
  useFindDownPaymentSubscriptionsForLoggedInUser,
  useFindInsuranceSubscriptionsForLoggedInUser,
  useGetAgreements,
  useGetHandsets,
  useGetLoggedInCustomer,
  useGetMobileSubscriptions,
} from '@/api-client';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { useFixedOrdersAndSubscriptionsCards } from '@/screens/FTVSubscriptionOverview/model/useFixedOrdersAndSubscriptionsCards';
import { failureWithoutData, isAwaited, mayBeInNextAnswer, refetchOnce } from '@/screens/shared/queryState';
import { createErrorCard } from './cards/createErrorCard';
import { getInternetSubscriptionCarouselItem } from './cards/getInternetSubscriptionCarouselItem';
import { getPreorderFiberCarouselItem } from './cards/getPreorderFiberCarouselItem';
import { useSubscriptionCarouselItems } from './cards/useSubscriptionCarouselItems';
import { getMobileDeviceFrontpageValues } from './devices/getMobileDeviceFrontpageValues';
import { useMakeFixedDevicesCarouselContent } from './devices/useMakeFixedDevicesCarouselContent';
import { useMakeMobileDevicesCarouselContent } from './devices/useMakeMobileDevicesCarouselContent';
import { useMapFixedSubscriptions } from './internet/useMapFixedSubscriptions';
import { useGetPendingOrdersForMobile } from './notifications/useGetPendingOrdersForMobile';
import { useGetRoamingAbroadInfoResult } from './notifications/useGetRoamingAbroadInfoResult';
import { useContactInfoReminderCard } from './promotions/useContactInfoReminderCard';
import { useCreatePromotedFeatureProducts } from './promotions/useCreatePromotedFeatureProducts';
import { useCreateSpeciallyRecommendedProducts } from './promotions/useCreateSpeciallyRecommendedProducts';
import { useNotificationPermissionsCard } from './promotions/useNotificationPermissionsCard';
import {
  getDuvoFrontpageValues,
  getInsuranceFrontpageValues,
  getOstrikFrontpageValues,
} from './services/frontpageValues';
import { sortMobileSubscriptions } from './sortMobileSubscriptions';
import type { ActionDelegate, FrontPageNavigation, SegmentResult } from './types';
import { useActionDelegate } from './useActionDelegate';
import { useFrontPageInvoices } from './useFrontPageInvoices';
import { useGreeting } from './useGreeting';
import { useLyndaroBundles } from './useLyndaroBundles';

/** Everything that the front page shows, from all its services. */
export function usePersonalOverviewContent(
  navigation: FrontPageNavigation,
  subscriptionInView: string | undefined,
) {
  const actionDelegate = useActionDelegate({ navigation });
  const customer = useGetLoggedInCustomer();
  const handsets = useGetHandsets();
  const services = useServices();
  const internet = useInternetSegment(actionDelegate);
  const mobile = useMobileSegments(actionDelegate, services, internet.hasCards);
  const { subscriptions, promotedFeatures } = mobile;

  const lyndaro = useLyndaroBundles(customer.data);
  const fixedAndTv = useFixedOrdersAndSubscriptionsCards();
  const fixedDevices = useMakeFixedDevicesCarouselContent(subscriptionInView);
  const invoices = useFrontPageInvoices();
  const greeting = useGreeting(customer.data);
  const recommended = useCreateSpeciallyRecommendedProducts(subscriptions.data);
  const promoted = useCreatePromotedFeatureProducts(promotedFeatures);
  const ostrik = useOstrikInfo(subscriptions.data);

  return {
    areNumbersKnown: !subscriptions.isPending,
    subscriptionsResult: mobile.subscriptionsResult,
    familySubscriptionsResult: mobile.familySubscriptionsResult,
    internetSubscriptionsResult: internet.result,
    lyndaroResult: lyndaro.lyndaroResult,
    hasLyndaro: lyndaro.hasLyndaro,
    lyndaroServices: lyndaro.lyndaroServices,
    recommendedProductsResult: {
      products: recommended.recommendedProducts,
      onDismissProduct: recommended.onDismissProduct,
      isLoading: recommended.isLoading,
    },
    promotedFeatures: {
      products: promoted.promotedFeatures,
      onDismiss: promoted.onDismissFeature,
      isLoading: mobile.familySubscriptionsResult.isLoading,
    },
    roamingAbroadResult: mobile.roamingAbroadResult,
    fixedAndTvCarouselResult: fixedAndTv,
    greeting: { data: greeting, isLoading: customer.isPending },
    notificationPermissionsCardResult: useNotificationPermissionsCard(),
    contactInfoReminderCardResult: useContactInfoReminderCard(() =>
      navigation.navigate('ContactInfoSettingsScreen'),
    ),
    duvoOverviewResult: services.duvo,
    insuranceFrontpageValuesResult: services.insurance,
    ostrikInfo: ostrik.result,
    refetchServices: () =>
      Promise.allSettled([...services.refreshHandlers, ostrik.refetch].map((refresh) => refresh())),
    customerCareValues: remoteText('URLcustomerCareDozeZizuvar'),
    invoices,
    mobileDevicesResult: useMakeMobileDevicesCarouselContent(
      getMobileDeviceFrontpageValues(handsets, subscriptions.data, subscriptions.isPending),
      navigation,
      () => refetchOnce(handsets),
    ),
    fixedDevicesResult: fixedDevices,
    refreshHandlers: [
      ...(internet.isShown ? [] : [fixedAndTv.refetchFixedSubscriptions, fixedAndTv.refetchFixedOrders]),
      invoices.refresh,
      () => refetchOnce(customer),
      () => refetchOnce(handsets),
      fixedDevices.refetch,
      ...services.refreshHandlers,
      ostrik.refetch,
      ...mobile.refreshHandlers,
      ...(internet.isShown ? [internet.refetch] : []),
      ...(lyndaro.refetch ? [lyndaro.refetch] : []),
    ],
  };
}

export type PersonalOverviewContent = ReturnType<typeof usePersonalOverviewContent>;

function useServices() {
  const agreements = useGetAgreements();
  const downPayments = useFindDownPaymentSubscriptionsForLoggedInUser();
  const duvo = useFetchDuvoSubscriptionDetails();
  const insurances = useFindInsuranceSubscriptionsForLoggedInUser();
  return {
    duvo: getDuvoFrontpageValues(duvo, downPayments),
    insurance: getInsuranceFrontpageValues(agreements, insurances),
    refreshHandlers: [downPayments, duvo, insurances, agreements].map((query) => () => refetchOnce(query)),
  };
}

function useMobileSegments(
  actionDelegate: ActionDelegate,
  { duvo, insurance }: ReturnType<typeof useServices>,
  hasInternet: boolean,
) {
  const subscriptions = useGetMobileSubscriptions();
  const pendingOrders = useGetPendingOrdersForMobile();
  const roamingAbroadResult = useGetRoamingAbroadInfoResult(subscriptions.data);
  const { mobile, family, promotedFeatures } = sortMobileSubscriptions(subscriptions.data);
  const error = failureWithoutData(subscriptions);
  const offersPlans = Boolean(mobile && (duvo.numberOfAgreements || insurance.count));
  // Before the page asks "No subscription?", the orders must tell that no number is on its way.
  const needsOrders = mobile?.length === 0 && (offersPlans || !(family?.length || hasInternet));
  const hasNone = needsOrders && !pendingOrders.data?.length;
  // An earlier visit's list may lack the first number.
  const [openedAt] = useState(Date.now);
  const isListOld = subscriptions.isError || subscriptions.dataUpdatedAt < openedAt;
  const isFirstAwaited = hasNone && isListOld && mayBeInNextAnswer(subscriptions);
  const unread = subscriptions.error ?? failureWithoutData(pendingOrders);
  const ownError = error ?? (hasNone && !isFirstAwaited ? unread : null);
  // A customer without a number is offered plans if they have device agreements or insurances: both must be loaded.
  const isWaitingForServices = mobile?.length === 0 && (duvo.isLoading || insurance.isLoading);
  // Whoever doesn't need the orders doesn't wait for them once they have failed and are being retried.
  const isWaitingForNumbers =
    isFirstAwaited || (needsOrders ? pendingOrders.isPending : isAwaited(pendingOrders));
  const shared = { actionDelegate, roamingAbroadResult, error };
  const mobileCards = useSubscriptionCarouselItems({
    ...shared,
    error: ownError,
    mobileSubscriptions: mobile,
    mobileSubscriptionsIsLoading: subscriptions.isPending || isWaitingForNumbers || isWaitingForServices,
    // One that has just arrived for somebody else is among the family's.
    pendingOrders: pendingOrders.data?.filter(({ msisdn }) => !family?.some((one) => one.msisdn === msisdn)),
    showNoMobileSubscriptionCard: offersPlans && !isWaitingForNumbers,
  });
  const familyCards = useSubscriptionCarouselItems({
    ...shared,
    mobileSubscriptions: family,
    mobileSubscriptionsIsLoading: subscriptions.isPending,
    showNoMobileSubscriptionCard: false,
    isFamilySubscriptions: true,
  });
  const refreshHandlers = [
    () => refetchOnce(subscriptions),
    pendingOrders.refetch,
    roamingAbroadResult.refetch,
    mobileCards.refetch,
    familyCards.refetch,
  ];
  const toResult = ({ cardItems, error, isLoading }: typeof mobileCards): SegmentResult => ({
    content: cardItems,
    error,
    isLoading,
    refetch: () => Promise.allSettled(refreshHandlers.map((refresh) => refresh())),
  });
  return {
    subscriptions,
    promotedFeatures,
    roamingAbroadResult,
    subscriptionsResult: toResult(mobileCards),
    familySubscriptionsResult: toResult(familyCards),
    refreshHandlers,
  };
}

function useInternetSegment(actionDelegate: ActionDelegate) {
  const isShown = useFeature('featureFlagShowInternetTab');
  const { subscriptions, preorders, isPending, error, refetch } = useMapFixedSubscriptions({
    isEnabled: isShown,
  });
  const count = subscriptions.length + preorders.length;
  const result: SegmentResult = {
    content: [
      // Without the error card the segment would be hidden, as if the customer had no internet.
      ...(error && !count ? [createErrorCard(1, error)] : []),
      ...subscriptions.map((subscription, index) =>
        getInternetSubscriptionCarouselItem({
          subscription,
          subscriptionIndex: index,
          subscriptionsLength: count,
          actionDelegate,
        }),
      ),
      ...preorders.map((preorder, index) =>
        getPreorderFiberCarouselItem({
          preorder,
          subscriptionIndex: subscriptions.length + index,
          totalSubscriptions: count,
          actionDelegate,
        }),
      ),
    ],
    error,
    isLoading: isPending,
    refetch,
  };
  return { isShown, result, hasCards: count > 0, refetch };
}

function useOstrikInfo(subscriptions: { msisdn: string; hasOstrik?: boolean }[] = []) {
  const infos = useQueries({
    queries: subscriptions
      .filter(({ hasOstrik }) => hasOstrik)
      .map(({ msisdn }) => getInfoQueryOptions({ phonenumber: removePrefixesIfNeeded(msisdn) })),
  });
  return {
    result: getOstrikFrontpageValues(infos),
    refetch: () => Promise.allSettled(infos.map(refetchOnce)),
  };
}
