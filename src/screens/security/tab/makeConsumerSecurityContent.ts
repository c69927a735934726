import type { SecurityOffers } from '@/api-client/services/security-subscriptions/types';
import { bySortOrder } from '@/core/arrays';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem, ScreenContent, StackItem } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeLoadingCarouselPromoCard } from '@/framework/layouts/cards/makeCarouselPromoCard';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeLoadingProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeLoadingAvatarCard } from '@/screens/shared/cards/makeLoadingAvatarCard';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { makeProductOfferCard, type ProductOffer } from './makeProductOfferCard';
import type { SecurityScreenValues } from './useSecurityScreenValues';

type Values = Pick<
  SecurityScreenValues,
  'glenvo' | 'subscriptionSection' | 'servicesSection' | 'consumerOffers' | 'offersToChange'
>;

interface ConsumerSecurity {
  values: Values;
  hasSkeletons: boolean;
  activeServices: StackItem[];
  inactiveServices: StackItem[];
  recommendedServices: StackItem[];
  onPressSubscription: (msisdn: string) => void;
  onSeeSubscriptions: () => void;
  onOrder: (productOfferId: number, subscriptionId?: string | number) => void;
}

/** Shown while it is unknown whether the customer has Glenvo, and so a security status. */
function makeMissingStatus({ glenvo: { isUnread, error, refetch } }: Values): OptionalItem {
  if (!isUnread) return undefined;
  if (!error) return makeSpinner('loading_status');
  return makeReadErrorCard(error, refetch, {
    title: getString('generic_securityStatus'),
    description: getString('generic_unable_to_fetch'),
    key: 'status_error',
  });
}

function makeSubscriptionCard({
  values,
  hasSkeletons,
  onPressSubscription,
  onSeeSubscriptions,
}: ConsumerSecurity): OptionalItem {
  const { data, numbers, hasDismissedNoSubCard, dismissNoSubCard } = values.subscriptionSection;
  if (data)
    return makeAvatarCard({
      title: data.name || getString('generic_subscription'),
      initials: data.userInitials,
      tagline: formatMsisdn(data.msisdn),
      key: 'avatar_card_content',
      onPress: () => onPressSubscription(data.msisdn),
      interactiveIcon: 'InfoCircleOutlineIcon',
    });
  // The customer may pay for numbers that only others use.
  const paysForOthers = numbers.data?.some(({ subscriptionType }) => subscriptionType === 'VOICE');
  if (paysForOthers || (numbers.data && hasDismissedNoSubCard)) return undefined;
  const { state, say, error, refetch } = checkNone(numbers);
  if (state === 'reading') return hasSkeletons && makeLoadingAvatarCard('avatar_card_loading');
  if (!say) return makeReadErrorCard(error, refetch, { key: 'subscription_error_card' });
  return makeFeedbackCard(
    say('no_mobile_subscription'),
    getString('get_mobile_subscription_tagline'),
    'info',
    {
      key: 'no_subscription_card',
      onPress: onSeeSubscriptions,
      onDismiss: dismissNoSubCard,
      primaryAction: { label: getString('generic_see_subscriptions'), action: onSeeSubscriptions },
    },
  );
}

const makeCarousel = (key: string, content: ContentItem[]): OptionalItem =>
  content.length > 0 && { type: 'carousel', key, props: { cardType: 'vertical', content } };

const makeLoadingCarousel = (key: string, { hasSkeletons }: ConsumerSecurity): OptionalItem =>
  hasSkeletons && {
    type: 'carousel',
    key,
    props: { cardType: 'vertical', content: [makeLoadingCarouselPromoCard()], isLoading: true },
  };

const makeOfferCards = (offers: ProductOffer[], { onOrder }: ConsumerSecurity): ContentItem[] =>
  offers.map((offer) => makeProductOfferCard(offer, remoteNumber('nuvelProductOfferId'), onOrder));

const sortOffers = ({ offersAsUser = [] }: SecurityOffers): ProductOffer[] =>
  [...offersAsUser].sort(bySortOrder).flatMap(({ products = [] }) => [...products].sort(bySortOrder));

function makeRecommendations(security: ConsumerSecurity): OptionalItem[] {
  const { consumerOffers } = security.values;
  const key = 'recommended_services_carousel';
  if (consumerOffers.isPending) return [makeLoadingCarousel(key, security)];
  const error = failureWithoutData(consumerOffers);
  const offers = makeOfferCards(sortOffers(consumerOffers.data ?? {}), security);
  return [
    error && makeReadErrorCard(error, consumerOffers.refetch, { key: 'offers_error' }),
    makeCarousel(key, [...offers, ...security.recommendedServices]),
  ];
}

const makeServiceGroup = (key: string, title: string, services: StackItem[]): ContentItem[] =>
  services.length ? [{ type: 'subtitleText', key, props: { title } }, ...services] : [];

function makeServices(security: ConsumerSecurity): ContentItem[] {
  const { values, activeServices, inactiveServices, hasSkeletons } = security;
  const { isLoading, reads } = values.servicesSection;
  const loading = hasSkeletons ? [makeLoadingProductIconCard('services_section_loading')] : [];
  if (isLoading) return loading;
  if (!activeServices.length && !inactiveServices.length)
    return makeMissingContent(reads, {
      loading,
      none: (say) => makeText('no_services_text', say('security_overview_no_services')),
    });
  const errors = reads
    .filter((read) => failureWithoutData(read))
    .map(({ error, refetch, queryKey }) =>
      makeReadErrorCard(error, refetch, { key: `error_${queryKey[0]}` }),
    );
  return [
    ...errors,
    ...makeServiceGroup('available_services_header', getString('generic_available'), inactiveServices),
    ...makeServiceGroup('active_services_header', getString('generic_active'), activeServices),
  ];
}

function makeChanges(security: ConsumerSecurity): OptionalItem {
  const { data = [], isLoading, error, refetch } = security.values.offersToChange;
  const key = 'offers_to_change_carousel';
  if (isLoading) return makeLoadingCarousel(key, security);
  if (error) return makeReadErrorCard(error, refetch, { key: 'offers_to_change_error' });
  return makeCarousel(key, makeOfferCards([...data].sort(bySortOrder), security));
}

/** A number's security: what it has, what it could have, and what the package can be changed to. */
export const makeConsumerSecurityContent = (security: ConsumerSecurity): ScreenContent =>
  makeScreenContent([
    { isLoading: false, data: [makeMissingStatus(security.values), makeSubscriptionCard(security)] },
    {
      title: getString('overview_recommended_services_section'),
      isLoading: false,
      data: makeRecommendations(security),
    },
    { title: getString('overview_services_section'), isLoading: false, data: makeServices(security) },
    { title: getString('generic_change'), isLoading: false, data: [makeChanges(security)] },
  ]);
