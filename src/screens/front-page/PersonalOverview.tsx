import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StatusBar } from 'react-native';
import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import {
  HEADER_SHADOW_SCROLL_THRESHOLD,
  isHeaderShadowVisiblePersonalOverview$,
} from '@/framework/navigation/headerState';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { useShowGlenvoFloatingComponent } from '@/screens/security/model/products/glenvo';
import { GlenvoFloatingStatusComponent } from '@/screens/security/model/status/GlenvoFloatingStatusComponent';
import { getCustomerServiceURL } from '@/screens/shared/parseCustomerServiceURL';
import { makeDevicesCarouselContent } from './devices/makeDevicesCarouselContent';
import { useFixedAndTvSection } from './fixed-and-tv/useFixedAndTvSection';
import {
  makeDevicesSection,
  makeErrorSubscriptionCard,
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
import { makeServicesSectionContent } from './services/makeServicesSectionContent';
import { useMakeFrontpageOnboardingTooltips } from './tour/useMakeFrontpageOnboardingTooltips';
import { useScrollToStep } from './tour/useScrollToStep';
import { useFloatingStatus } from './useFloatingStatus';
import { isLoadingPhase } from './useFrontPagePhase';
import { useFrontPageView } from './useFrontPageView';
import { useOnboardingModal } from './useOnboardingModal';
import { useShowGlenvoOnboardingComponent } from './useShowGlenvoOnboardingComponent';

/** Lets the end of the page scroll clear of the status that floats over it. */
const roomForStatus: ContentItem = {
  type: 'contentSeparator',
  key: 'roomForStatus',
  props: { size: '2XL' },
};

/** A component of its own: `useIsFocused` would rerender the whole page whenever another one covers it. */
function PageStatusBar() {
  const { colors } = useKvadra().theme;
  return useIsFocused() && <StatusBar animated backgroundColor={colors['bg-neutral-secondary']} />;
}

/** The first page after a login: what the customer has, and what asks for their attention. */
export function PersonalOverview({ navigation }: Pick<ScreenProps<'PersonalOverview'>, 'navigation'>) {
  const list = useRef<ContentListHandle>(null);
  const openLink = useLinkOpener();
  const snackService = useSnackService();
  const hasSkeletons = useFeature('featureFlagEnableSkeletonLoading');
  const hasInvoicesTab = useFeature('featureFlagMoveInvoicesToBottomTab');

  const {
    content,
    tv,
    phase,
    segments,
    hasAnyError,
    chosen,
    areCardsLoading,
    subscription,
    subscriptionsCarousel,
    notificationsCarousel,
    chooseSegment,
    showPage,
  } = useFrontPageView(navigation);
  const isLoading = isLoadingPhase(phase);
  // The first subscription is drawn before the others and the rest of the page.
  const isTopOnly = phase === 'start' || phase === 'firstSubscription';

  const onboarding = useCreateOnboardingModalContent();
  const glenvoOnboarding = useShowGlenvoOnboardingComponent(navigation);
  // The tour points at a subscription: without one in view it would show nothing.
  // The introduction to the security subscription comes first, and must not open beneath the tour's dialog.
  const canOfferTour = !isLoading && Boolean(subscription?.id) && !glenvoOnboarding.isPending;
  const modal = useOnboardingModal(onboarding, canOfferTour);
  const tour = useMakeFrontpageOnboardingTooltips({
    segment: chosen,
    isLoading: areCardsLoading,
    cardInView: subscription?.id,
    buySubscription: () => navigation.navigate('AvailableSubscriptionsScreen'),
    noSubscriptionText: content.noSubscriptionText,
    hasSeveralSegments: segments.length > 1,
  });
  useScrollToStep(list);
  const generalPromos = useCreateGeneralPromos({ hasLyndaro: content.hasLyndaro, hasTv: tv.hasTv });
  const notifications = useNotificationsCarouselContent({
    navigation,
    isFrontPageLoading: isLoading,
    segment: chosen?.key,
    subscriptionInView: subscription,
    notificationPermissionsCard: content.notificationPermissionsCardResult,
    contactInfoReminderCard: content.contactInfoReminderCardResult,
    recommendedProducts: content.recommendedProductsResult,
    generalPromos,
    promotedFeatures: content.promotedFeatures,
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
  const top: OptionalItem[] = [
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
      rows: tour.subscriptionCarouselContent.slice(0, isTopOnly ? 1 : undefined),
      pageDotPositionKey: tour.carouselPageDotsPositionKey,
      onVisibleIndexChanged: showPage,
      isLoading: areCardsLoading,
    }),
    // The heading has no gap below, as the subscriptions continue its background. Without them, this empty row adds
    // one: the list never changes the gap below a row.
    chosen &&
      !chosen.content && { type: 'contentSeparator', key: 'no_subscriptions', props: { size: 'None' } },
    chosen?.error && makeErrorSubscriptionCard(chosen.error),
  ];
  const makeSections = (): ScreenSection[] => [
    {
      data: [
        ...top,
        !areCardsLoading &&
          !hasAnyError &&
          !segments.length &&
          makeMissingSubscriptionCard(() => openLink(getCustomerServiceURL())),
        makeNotificationsCarousel(notifications.content, notifications.isLoading, notificationsCarousel),
        !hasInvoicesTab &&
          makeInvoices(content.invoices, () => navigation.navigate('InvoiceOverviewScreen'), hasSkeletons),
      ],
    },
    {
      title: getString('overview_services_section'),
      isLoading: hasSkeletons && services.some((service) => service.isLoading),
      data: makeServicesSectionContent({
        subscriptionInView: subscription?.id,
        // Even without a segment, the section shows if agreements or insurances couldn't be read.
        segment: segmentOfSections ?? 'mobile',
        duvo: content.duvoOverviewResult,
        insurance: content.insuranceFrontpageValuesResult,
        ostrik: content.ostrikInfo,
        lyndaroServices: content.lyndaroServices,
        openDuvo: () => navigation.navigate('DevicesWithDuvoOverviewScreen'),
        openInsurances: () => navigation.navigate('InsuranceOverviewScreen'),
        openOstrik: (msisdn) => navigation.navigate('OstrikDetailScreen', { msisdn }),
        onRetry: content.refetchServices,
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
      <PageStatusBar />
      <Screen
        ref={list}
        layout="default"
        topMargin="none"
        topBackground={{ color: 'bg-neutral-secondary', height: 400 }}
        content={makeScreenContent(isTopOnly ? [{ data: top }] : makeSections())}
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
