import type { ComponentProps } from 'react';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type { HandsetInsurance } from '@/api-client/services/handsets/types';
import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import type { PromotedFeature, RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import type { SimCardType } from '@/api-client/shared-types';
import type { ESimProfileStatus } from '@/api-client/value-sets';
import type { Modal } from '@/design-system/components/Modal';
import type { StatusTagProps } from '@/design-system/components/StatusTag';
import type { ContentItem, OptionalItem, PropsOf, StackItem } from '@/framework/content/types';
import type { AppNavigationProp, RouteParams } from '@/framework/navigation/types';
import type { Failure } from '@/screens/shared/reading/queryState';

export type FrontPageNavigation = Pick<AppNavigationProp, 'navigate'>;

// --- subscription carousel ------------------------------------------------------------------------------

export type SegmentKey = 'mobile' | 'internet' | 'tv' | 'family' | 'lyndaro';

/** One card of the subscription carousel, its texts in the user's language. */
export interface SubscriptionCarouselItem {
  type?: undefined;
  key: string;
  /** What the card stands for: a mobile number, or the id of a fixed subscription, order or bundle. */
  forwardId?: string;
  /** The plan, on mobile cards only. */
  subscriptionProductId?: number;
  accessibilityLabel?: string;
  displayItem: PropsOf<'displayItem'>;
  quickActions: PropsOf<'quickActionGroup'>['content'];
  /** The title row at the card's foot. */
  slot?: PropsOf<'titleTagline'> & { accessibilityLabel?: string; onPress?: () => void };
  highlight?: PropsOf<'highlight'>;
  /** Drawn only without a highlight. */
  status?: Pick<StatusTagProps, 'label' | 'status'>;
}

/** Never rendered. It keeps a failed segment's list from being empty, so that the segment's button stays. */
export interface ErrorCarouselItem {
  type: 'error';
  key: string;
  errorCode?: number;
  description?: string;
}

export type CarouselRecord = SubscriptionCarouselItem | ErrorCarouselItem;

export interface SegmentResult {
  content: CarouselRecord[];
  /** If `content` has cards, only a part of the segment couldn't be read. */
  error?: unknown;
  isLoading: boolean;
  refetch?: () => unknown;
}

export interface SegmentError {
  title: string;
  description: string;
  info?: string;
  retry?: () => unknown;
}

/** Has an error beside its cards if only a part of them could be read. */
export interface SubscriptionSegment {
  key: SegmentKey;
  label: string;
  content?: SubscriptionCarouselItem[];
  error?: SegmentError;
}

export interface SubscriptionCarouselRow {
  key: string;
  forwardId?: string;
  subscriptionProductId?: number;
  row: ContentItem;
}

/** The card that the subscription carousel shows. */
export interface SubscriptionInView {
  id?: string;
  subscriptionProductId?: number;
}

// --- what the cards are made of -------------------------------------------------------------------------

/** An internet subscription of either platform. */
export type InternetSubscription = FixedSubscription & { isDqjSubscription: boolean };

export interface FixedPreorder {
  orderId: string;
  address: string;
  productName: string;
  expectedDeliveryQuarter?: string;
  statusDescription: string;
  statusIcon: StatusTagProps['status'];
  isCancelled: boolean;
}

/** The number is missing while the status of a service isn't known. */
export type StreamingBundleWithPlans = StreamingBundle & { numOfActivePlans: number | undefined };

export type PortingSimParams = RouteParams<'PortingSimStatusScreen'>;

/** Where the cards lead. */
export interface ActionDelegate {
  openSubscriptionOverview(msisdn: string): void;
  openInternetSubscription(subscriptionId: string, msisdn?: string): void;
  openInternetTroubleshooting(): void;
  openInternetChangeSpeed(
    subscription: Pick<InternetSubscription, 'id' | 'products' | 'agreementInfo' | 'isDqjSubscription'> & {
      isFMBB: boolean;
    },
  ): void;
  openInternetOrderEquipment(subscriptionId: string, isDqjSubscription: boolean): void;
  openUsageOverview(msisdn: string): void;
  buyNewSubscription(): void;
  topUpPrepaid(msisdn: string): void;
  buyMoreData(msisdn: string): void;
  buyPrivateData(msisdn: string): void;
  buyMoreSpeed(msisdn: string): void;
  openSimCardOverview(msisdn: string): void;
  openAllSubscriptionSimsOverview(msisdn: string): void;
  openPortingSimStatusScreen(params: PortingSimParams): void;
  openFixedProjectDetails(id: string): void;
  managePoints(id: string): void;
  orderEquipment(id: string): void;
  openJorvoApp(): void;
  openTvSubInfo(subscriptionId: string): void;
  openManageContentTuvra(): void;
  openTvWhatToWatch(): void;
  trustedLinkOpener(address?: string): void;
}

export interface RoamingAbroadEntry {
  msisdn: string;
  roamingStatus?: RoamingStatus;
  cardIsVisible: boolean;
}

export interface RoamingAbroadResult {
  roamingAbroadInfo: RoamingAbroadEntry[];
  onDismissCard(countryIso: string, msisdn: string): void;
  isLoading: boolean;
  refetch(): Promise<unknown>;
}

// --- notification carousel ------------------------------------------------------------------------------

/**
 * `card` is missing if there is none to show. `isPending` while its products are being read: the row of cards waits for them,
 * but not for the customer's settings.
 */
export interface PromoCardResult {
  card: OptionalItem;
  isPending: boolean;
}

export interface NotificationPermissionsCard {
  id: string;
  shouldHide: boolean;
  closeButtonTapped(): void;
}

export interface ContactInfoReminderCard {
  showCard: boolean;
  onDismiss(): void;
  title: string;
  description: string;
  button: { label: string; action: () => void };
  isLoading: boolean;
}

export interface RecommendedProduct {
  msisdn: string;
  productId: number;
  familyId?: number;
  productName?: string;
  description?: string;
  imageUri?: string;
  buttonLabel: string;
  badge?: PropsOf<'badge'>;
}

export interface RecommendedProductsResult {
  products: RecommendedProduct[];
  onDismissProduct(productId: number, msisdn: string): void;
  isLoading: boolean;
}

/** With the number of the subscription that has the feature. */
export type PromotedFeatureProduct = PromotedFeature & { header: string; msisdn: string };

export interface PromotedFeaturesResult {
  products: PromotedFeatureProduct[];
  onDismiss(header: string, msisdn: string): void;
  isLoading: boolean;
}

/** Shown in its own segment only. */
export interface GeneralPromo {
  segment: SegmentKey;
  row: ContentItem;
}

export interface OnboardingModalContent {
  /** Missing while the tour is switched off. */
  modal?: ComponentProps<typeof Modal>;
  promoCard: { content: OptionalItem; showPromoCard(): void };
}

// --- devices --------------------------------------------------------------------------------------------

export interface FrontpageMobileDevice {
  key: string;
  isPetDevice: boolean;
  msisdn?: string;
  isCorporate: boolean;
  name?: string;
  imei: string;
  image?: string;
  /** The highest comes first. */
  priority: number;
  iccId?: string;
  insurances?: HandsetInsurance[];
  simType?: SimCardType;
  simNetworkType?: string;
  esimInfoStatus?: ESimProfileStatus;
  buttonAction?: 'open-sim' | 'open-duvo' | 'open-qr' | 'none';
}

export interface MobileDeviceFrontpageValues {
  isLoading: boolean;
  error?: Failure;
  /** Missing until loaded. */
  devices?: FrontpageMobileDevice[];
}

export interface DevicesCarouselResult<Content = StackItem> {
  content?: Content[];
  isLoading: boolean;
  error?: Failure;
}

export interface FixedDeviceCarouselEntry {
  /** Missing for the loading card and the error card, which stand beside every subscription. */
  subscriptionKey?: string;
  content: StackItem;
}

export type FixedDevicesResult = DevicesCarouselResult<FixedDeviceCarouselEntry>;
