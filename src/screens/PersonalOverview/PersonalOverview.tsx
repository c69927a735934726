import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StatusBar } from 'react-native';
import { trackPersonalOverviewSegment } from '@/access/analytics/events';
import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { useIsAfterFirstPaint } from '@/core/useIsAfterFirstPaint';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { CarouselHandle, ContentItem, ScreenSection } from '@/framework/content/types';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import {
  HEADER_SHADOW_SCROLL_THRESHOLD,
  isHeaderShadowVisiblePersonalOverview$,
} from '@/framework/navigation/headerState';
import { isFrontPageDrawn$ } from '@/framework/navigation/isFrontPageDrawn';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { useShowGlenvoFloatingComponent } from '@/screens/Security/model/products/glenvo';
import { GlenvoFloatingStatusComponent } from '@/screens/Security/model/status/GlenvoFloatingStatusComponent';
import { getCustomerServiceURL } from '@/screens/shared/parseCustomerServiceURL';
import { makeDevicesCarouselContent } from './devices/makeDevicesCarouselContent';
import { useFixedAndTvSection } from './fixedAndTv/useFixedAndTvSection';
import { followSegments, nothingInView } from './frontPageView';
import {
  makeDevicesSection,
  makeHeading,
  makeHelpSection,
  makeInvoices,
  makeMissingSubscriptionCard,
  makeNotificationsCarousel,
  makeSubscriptionsCarousel,
} from './makeFrontPageSections';
import { useNotificationsCarouselContent } from './notifications/useNotificationsCarouselContent';
import { useCreateGeneralPromos } from './promotions/useCreateGeneralPromos';
import { useCreateOnboardingModalContent } from './promotions/useCreateOnboardingModalContent';
import { makeSubscriptionSegmentContent } from './segments/makeSubscriptionSegmentContent';
import { makeServicesSectionContent } from './services/makeServicesSectionContent';
import { useMakeFrontpageOnboardingTooltips } from './tour/useMakeFrontpageOnboardingTooltips';
import { useGetTvTabContent } from './tv/useGetTvTabContent';
import { useFloatingStatus } from './useFloatingStatus';
import { useOnboardingModal } from './useOnboardingModal';
import { usePersonalOverviewContent } from './usePersonalOverviewContent';
import { useShowGlenvoOnboardingComponent } from './useShowGlenvoOnboardingComponent';

/** Lets the end of the page scroll clear of the status that floats over it. */
const roomForStatus: ContentItem = {
  type: 'contentSeparator',
  key: 'roomForStatus',
  props: { size: '2XL' },
};

/** The first page after a login: what the customer has, and what asks for their attention. */
export function PersonalOverview({ navigation }: Pick<ScreenProps<'PersonalOverview'>, 'navigation'>) {
  const isFocused = useIsFocused();
  const { colors } = useKvadra().theme;
  const list = useRef<ContentListHandle>(null);
  const subscriptionsCarousel = useRef<CarouselHandle>(null);
  const notificationsCarousel = useRef<CarouselHandle>(null);
  const openLink = useLinkOpener();
  const snackService = useSnackService();
  const analyticsService = useAnalyticsService();
  const hasSkeletons = useFeature('featureFlagEnableSkeletonLoading');
  const hasInvoicesTab = useFeature('featureFlagMoveInvoicesToBottomTab');

  const [view, setView] = useState(nothingInView);
  const { segment: chosenKey, subscription } = view;
  const content = usePersonalOverviewContent(navigation, subscription?.id);
  const tv = useGetTvTabContent({
    navigation,
    selectedSegmentKey: chosenKey,
    subscriptionIdInView: subscription?.id,
  });
  const results = {
    mobile: content.subscriptionsResult,
    internet: content.internetSubscriptionsResult,
    tv: { content: tv.subCards, isLoading: tv.isLoading, error: tv.error },
    family: content.familySubscriptionsResult,
    lyndaro: content.lyndaroResult,
  };
  const segments = makeSubscriptionSegmentContent(results);
  const isAnyLoading = Object.values(results).some(({ isLoading }) => isLoading);
  const hasAnyError = Object.values(results).some(({ error }) => error);
  // After the first load the cards stay visible while further subscriptions load.
  const [wasReady, setWasReady] = useState(!isAnyLoading);
  if (!isAnyLoading && !wasReady) setWasReady(true);
  // A failed segment that is being retried shows skeletons instead of switching to another segment.
  const inView = chosenKey && results[chosenKey];
  const isAskedAgain = inView?.isLoading && !inView.content.length;
  const isLoading = isAnyLoading && (!wasReady || Boolean(isAskedAgain));
  // The first subscription is drawn before the others and the rest of the page.
  const isWhole = useIsAfterFirstPaint(!isLoading);
  useEffect(() => {
    if (isWhole && !isLoading) isFrontPageDrawn$.set(true);
  }, [isWhole, isLoading]);
  const nextView = isLoading ? view : followSegments(view, segments);
  if (nextView !== view) setView(nextView);
  const chosen = isLoading ? undefined : segments.find(({ key }) => key === nextView.segment);

  const track = useEffectEvent((key: string) => trackPersonalOverviewSegment(analyticsService, key));
  useEffect(() => {
    if (chosenKey) track(chosenKey);
    // Another segment may have taken the place of one that is gone.
    subscriptionsCarousel.current?.scrollToIndex(0, false);
  }, [chosenKey]);
  const showFirstNotification = () => notificationsCarousel.current?.scrollToIndex(0, false);
  const chooseSegment = (index: number) => {
    setView(followSegments({ page: 0, segment: segments[index]?.key }, segments));
    subscriptionsCarousel.current?.scrollToIndex(0, false);
    showFirstNotification();
  };
  const showPage = (page: number) => {
    setView(followSegments({ ...view, page }, segments));
    showFirstNotification();
  };

  const onboarding = useCreateOnboardingModalContent(list);
  const glenvoOnboarding = useShowGlenvoOnboardingComponent(navigation);
  // The other introduction goes first, and must not open beneath the dialog.
  // The tour points at a subscription: without one in view it would show nothing.
  const isReady = !isLoading && Boolean(subscription?.id) && !glenvoOnboarding.isPending;
  const modal = useOnboardingModal(onboarding, isReady);
  const tour = useMakeFrontpageOnboardingTooltips({
    segment: chosen,
    isLoading,
    cardInView: subscription?.id,
    buySubscription: () => navigation.navigate('AvailableSubscriptionsScreen'),
    hasSeveralSegments: segments.length > 1,
  });
  const generalPromos = useCreateGeneralPromos({
    lyndaro: {
      items: content.lyndaroResult.content,
      isLoading: content.lyndaroResult.isLoading,
      isError: Boolean(content.lyndaroResult.error),
    },
    hasTV: tv.subCards.length > 0,
  });
  const notifications = useNotificationsCarouselContent({
    navigation,
    isFrontPageLoading: isLoading,
    segment: chosen?.key,
    subscriptionInView: subscription,
    notificationPermissionsCard: content.notificationPermissionsCardResult,
    contactInfoReminderCard: content.contactInfoReminderCardResult,
    recommendedProducts: content.recommendedProductsResult,
    generalPromos,
    promotedFeatures: content.recommendedFamilySubscriptionsResult,
    roamingAbroad: content.roamingAbroadResult,
    onboardingPromoCard: onboarding.promoCard.content,
  });
  // While loading, the page is laid out for the mobile segment, which most customers have.
  const segmentOfSections = isLoading ? 'mobile' : chosen?.key;
  const devices = makeDevicesCarouselContent(
    segmentOfSections,
    subscription?.id,
    content.mobileDevicesResult,
    content.fixedDevicesResult,
  );

  const fixedAndTv = useFixedAndTvSection(
    content.fixedAndTvCarouselResult,
    chosen?.key,
    hasSkeletons,
    navigation,
  );

  const { showMobileOverlay, showInternetOverlay } = useShowGlenvoFloatingComponent(
    subscription?.subscriptionProductId,
  );
  const floatingStatus = useFloatingStatus(showMobileOverlay || showInternetOverlay);
  const hasFloatingStatus =
    (showMobileOverlay && chosen?.key === 'mobile') || (showInternetOverlay && chosen?.key === 'internet');
  useHeaderScrollToTop({ ref: list });
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    isHeaderShadowVisiblePersonalOverview$.set(nativeEvent.contentOffset.y >= HEADER_SHADOW_SCROLL_THRESHOLD);
    floatingStatus.onScroll();
  };

  const services = [content.duvoOverviewResult, content.insuranceFrontpageValuesResult, content.ostrikInfo];
  const top: ContentItem[] = [
    makeHeading({
      greeting: content.greeting,
      segments,
      chosen,
      isLoading,
      tooltip: tour.onboardingTooltipSegments,
      onChange: chooseSegment,
    }),
    makeSubscriptionsCarousel({
      ref: subscriptionsCarousel,
      rows: tour.subscriptionCarouselContent.slice(0, isWhole ? undefined : 1),
      pageDotPositionKey: tour.carouselPageDotsPositionKey,
      onVisibleIndexChanged: showPage,
      isLoading,
      hasError: Boolean(chosen?.error),
    }),
  ];
  const makeSections = (): ScreenSection[] => [
    {
      type: 'blank',
      data: [
        ...top,
        !isLoading &&
          !hasAnyError &&
          !segments.length &&
          makeMissingSubscriptionCard(() => openLink(getCustomerServiceURL())),
        makeNotificationsCarousel(notifications.content, notifications.isLoading, notificationsCarousel),
        !hasInvoicesTab &&
          makeInvoices(content.invoices, () => navigation.navigate('InvoiceOverviewScreen'), hasSkeletons),
      ],
    },
    {
      type: 'title',
      title: getString('overview_services_section'),
      isLoading: hasSkeletons && services.some((service) => service.isLoading),
      data: makeServicesSectionContent({
        subscriptionInView: subscription?.id,
        segment: segmentOfSections,
        duvo: content.duvoOverviewResult,
        insurance: content.insuranceFrontpageValuesResult,
        ostrik: content.ostrikInfo,
        lyndaroServices: content.lyndaroServices,
        openDuvo: () => navigation.navigate('DevicesWithDuvoOverviewScreen'),
        openInsurances: () => navigation.navigate('InsuranceOverviewScreen'),
        openOstrik: (msisdn) => navigation.navigate('OstrikDetailScreen', { msisdn }),
      }),
    },
    ...tv.content,
    fixedAndTv,
    makeDevicesSection(devices, hasSkeletons),
    makeHelpSection(content.customerCareValues, (address) => {
      openUrlSharingSystemBrowserContext(address, snackService).catch(captureException);
    }),
  ];

  return (
    <View style={{ flex: 1 }}>
      {isFocused && <StatusBar animated backgroundColor={colors['bg-neutral-secondary']} />}
      <Screen
        ref={list}
        layout="default"
        topMargin="none"
        topBackground={{ color: 'bg-neutral-secondary', height: 400 }}
        content={makeScreenContent(isWhole ? makeSections() : [{ type: 'blank', data: top }])}
        listFooter={hasFloatingStatus ? roomForStatus : undefined}
        refreshHandlers={[...content.refreshHandlers, glenvoOnboarding.refetch, tv.refetch]}
        onScroll={onScroll}
        modal={modal}
      />
      <GlenvoFloatingStatusComponent
        subscriptionProductId={subscription?.subscriptionProductId}
        onPress={() => navigation.navigate('SecurityStack', { screen: 'SecurityScreen' })}
        isFloatingComponentVisible={floatingStatus.isVisible}
        isVisible={hasFloatingStatus}
      />
    </View>
  );
}
