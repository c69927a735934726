import type {
  PrepaidCallCircle,
  PromotedFeature,
  RoamingStatus,
  SubscriptionProductFamily,
} from '@/api-client/services/mobile-subscription/types';
import type { QueryState } from '@/core/cache/freshness';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, StackSlot } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { describeNone } from '@/screens/shared/reading/checkNone';
import { hasHomePrices } from '@/screens/usage/model/hasHomePrices';

/** Shows customers who are abroad what it costs to use the phone there. */
export function makeRoamingCard(
  roaming: RoamingStatus,
  onOpen: (() => void) | undefined,
  onBuyData: () => void,
): OptionalItem {
  const { status, countryName } = roaming;
  // An answer without a status tells of no stay abroad.
  if (!status || status === 'NORWAY') return undefined;
  const isLikeHome = hasHomePrices(roaming);
  const greeting: StackSlot = {
    onPress: onOpen,
    ...(!isLikeHome && { hideSeparatorLine: true, slotSeparatorSize: 'None' }),
    blocks: [
      {
        type: 'productIconRightTitleTagline',
        key: 'greeting',
        props: isLikeHome
          ? {
              productIcon: 'EUInkludertIcon',
              title: getString('subscription_overview_roaming_title_rlh'),
              tagline: countryName
                ? getString('subscription_overview_roaming_description_rlh__format', { name: countryName })
                : getString('subscription_overview_roaming_description_rlh'),
            }
          : {
              productIcon: 'FlendoUtlandIcon',
              title: countryName
                ? getString('subscription_overview_roaming_title_no_rlh__format', { countryName })
                : getString('subscription_overview_roaming_title_rlh'),
              tagline: getString('subscription_overview_roaming_description_no_rlh'),
            },
      },
    ],
  };
  const purchase: StackSlot = {
    blocks: [
      {
        type: 'filledButtonBlock',
        key: 'buy_data_button',
        props: {
          variant: 'right',
          primaryTitle: getString('subscription_overview_roaming_action_no_rlh'),
          primaryOnPress: onBuyData,
        },
      },
    ],
  };
  return makeScreenStack(isLikeHome ? [greeting] : [greeting, purchase], 'roaming');
}

export function makePromotedFeatureCard(
  { header = '', shortDescription, urlToLargeImage }: PromotedFeature,
  onOpen: () => void,
): ContentItem {
  const picture: StackSlot = {
    fillWholeSlotWidth: true,
    fillWholeSlotHeight: true,
    blocks: [
      urlToLargeImage && {
        type: 'heroImage',
        key: 'promoted_feature_header',
        props: { source: urlToLargeImage },
      },
    ],
  };
  const details: StackSlot = {
    blocks: [
      {
        type: 'titleTagline',
        key: 'promoted_feature_details',
        props: { title: header, tagline: shortDescription, isInteractive: true },
      },
    ],
  };
  return makeScreenStack([picture, details], 'promoted_feature', { onPress: onOpen });
}

export const makeCallCircleCard = (
  { numbers = [], sizeOfCallCircle }: PrepaidCallCircle,
  answer: QueryState,
  onOpen: () => void,
): ContentItem => {
  const used = numbers.length;
  const count = getString('overview_call_circle_description__format', { used, total: sizeOfCallCircle });
  return makeProductIconCard(getString('CallCircleScreen:screen_title'), {
    key: 'call_circle',
    productIcon: 'FamilieBonusIcon',
    // "0 of 3" needs a current answer: one from an earlier visit may be outdated.
    tagline: used ? count : describeNone(answer, () => count),
    onPress: onOpen,
  });
};

/** Leads to the plans that a hybrid subscription can change to. */
export const makeHybridOfferCard = (
  { name = '', texts }: SubscriptionProductFamily,
  isDisabled: boolean,
  onOpen: () => void,
): ContentItem =>
  makeCard('hybrid_offer', [
    {
      type: 'productIcon',
      key: 'hybrid_details',
      props: {
        productIcon: 'FallbackPhonePlanIcon',
        title: name,
        tagline:
          lookupText(texts, 'SUBSCRIPTION_FAMILY_HEADLINE') ??
          getString('sub_carousel_action_hybrid_information_title'),
        isInteractive: false,
      },
    },
    {
      type: 'filledButtonBlock',
      key: 'see_more_button',
      props: {
        variant: 'left',
        primaryTitle: getString('sub_carousel_action_hybrid_information_title'),
        primaryDisabled: isDisabled,
        primaryOnPress: onOpen,
      },
    },
  ]);
