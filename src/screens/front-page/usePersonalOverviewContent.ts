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
import { useReads } from '@/api-client/scheme/useRead';
import type { QueryState } from '@/core/cache/freshness';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { useFixedOrdersAndSubscriptionsCards } from '@/screens/internet-and-tv/model/useFixedOrdersAndSubscriptionsCards';
import { checkNone, describeNone } from '@/screens/shared/reading/checkNone';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/reading/queryState';
import { useNumberedSubscriptions } from '@/screens/subscriptions/model/useNumberedSubscriptions';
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
  const { numbers, promotedFeatures } = mobile;

  const lyndaro = useLyndaroBundles(customer.data);
  const fixedAndTv = useFixedOrdersAndSubscriptionsCards();
  const fixedDevices = useMakeFixedDevicesCarouselContent(subscriptionInView);
  const invoices = useFrontPageInvoices();
  const greeting = useGreeting(customer.data);
  const recommended = useCreateSpeciallyRecommendedProducts(numbers.data);
  const promoted = useCreatePromotedFeatureProducts(promotedFeatures);
  const ostrik = useOstrikInfo(numbers.data);

  return {
    areNumbersKnown: !numbers.isPending,
    noSubscriptionText: describeNoSubscription([...mobile.answers, ...internet.answers]),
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
      getMobileDeviceFrontpageValues(handsets, numbers.data, numbers.isPending),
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

const describeNoSubscription = (answers: readonly QueryState[]) =>
  describeNone(answers, (say) => say('PersonalOverviewScreen:no_subs_overline'));

function useMobileSegments(
  actionDelegate: ActionDelegate,
  { duvo, insurance }: ReturnType<typeof useServices>,
  hasInternet: boolean,
) {
  const subscriptions = useGetMobileSubscriptions();
  const numbers = useNumberedSubscriptions();
  const pendingOrders = useGetPendingOrdersForMobile();
  const answers = [subscriptions, pendingOrders];
  const roamingAbroadResult = useGetRoamingAbroadInfoResult(numbers.data);
  const { mobile, family, promotedFeatures } = sortMobileSubscriptions(subscriptions.data);
  const hasNoNumber = mobile?.length === 0 && !pendingOrders.data?.length;
  // Beside agreements on devices and insurances, a customer without a number is offered plans.
  const offersPlans = Boolean(duvo.numberOfAgreements || insurance.count);
  const isWaitingForServices = hasNoNumber && (duvo.isLoading || insurance.isLoading);
  // If the page has other subscriptions to show, it leaves out the mobile segment and says nothing.
  const saysNone = hasNoNumber && (offersPlans || !(family?.length || hasInternet));
  // "No subscription?" needs an answer about pending orders, so it also waits for retries.
  const isWaitingForOrders = saysNone ? pendingOrders.isPending : isAwaited(pendingOrders);
  const error = failureWithoutData(subscriptions);
  const noSubscriptionText = describeNoSubscription(answers);
  const shared = { actionDelegate, roamingAbroadResult, noSubscriptionText };
  const mobileCards = useSubscriptionCarouselItems({
    ...shared,
    error: error ?? (saysNone ? checkNone(answers).error : undefined),
    mobileSubscriptions: mobile,
    mobileSubscriptionsIsLoading: subscriptions.isPending || isWaitingForOrders || isWaitingForServices,
    pendingOrders: pendingOrders.data,
    showNoMobileSubscriptionCard: offersPlans && answers.every(({ data }) => data),
  });
  const familyCards = useSubscriptionCarouselItems({
    ...shared,
    error,
    mobileSubscriptions: family,
    mobileSubscriptionsIsLoading: subscriptions.isPending,
    showNoMobileSubscriptionCard: false,
    isFamilySubscriptions: true,
  });
  const refreshHandlers = [
    () => refetchOnce(subscriptions),
    () => refetchOnce(pendingOrders),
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
    numbers,
    answers,
    promotedFeatures,
    roamingAbroadResult,
    subscriptionsResult: toResult(mobileCards),
    familySubscriptionsResult: toResult(familyCards),
    refreshHandlers,
  };
}

function useInternetSegment(actionDelegate: ActionDelegate) {
  const isShown = useFeature('featureFlagShowInternetTab');
  const { subscriptions, preorders, isPending, error, answers, refetch } = useMapFixedSubscriptions({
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
  return { isShown, result, hasCards: count > 0, answers, refetch };
}

function useOstrikInfo(subscriptions: { msisdn: string; hasOstrik?: boolean }[] = []) {
  const infos = useReads(
    subscriptions
      .filter(({ hasOstrik }) => hasOstrik)
      .map(({ msisdn }) => getInfoQueryOptions({ phonenumber: removePrefixesIfNeeded(msisdn) })),
  );
  return {
    result: getOstrikFrontpageValues(infos),
    refetch: () => Promise.allSettled(infos.map(refetchOnce)),
  };
}
