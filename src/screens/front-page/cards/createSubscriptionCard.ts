import type { MobileSubscription, RoamingStatus } from '@/api-client/services/mobile-subscription/types';
import type { DataCircleUsage, PrepaidBalance } from '@/api-client/services/mobile-usage/types';
import type { Person } from '@/api-client/shared-types';
import { getCustomerDisplayName } from '@/core/format/names';
import { formatPrice } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { getContinentIllustration, getCountryFlag } from '@/screens/usage/model/countryImages';
import { hasUnlimitedData } from '@/screens/usage/model/dataAmounts';
import type { ActionDelegate, SubscriptionCarouselItem } from '../types';
import { createActionButtons } from './createActionButtons';
import { getSubscriptionUsageTexts, missingFigure } from './getSubscriptionUsageTexts';
import type { SubscriptionUsageSummary } from './makeUsageSummary';

/** What is known of one subscription; a part that couldn't be read is missing. */
export interface SubscriptionFacts {
  /** Whether missing parts are still being read. */
  isLoading?: boolean;
  actionInfos?: DataCircleUsage[];
  usage?: SubscriptionUsageSummary;
  prepaidBalance?: PrepaidBalance;
  user?: Person;
  roamingStatus?: RoamingStatus;
}

/** The card's place among its kind, from 1. */
export interface Place {
  part: number;
  whole: number;
}

export const getSlotLabel = (tagline: string, number: string) =>
  `${getString('generic_subscription')}: ${tagline}, ${getString('form_field_phone_number_label')}: ${number}`;

function getCountryFlagForRoaming(roaming: RoamingStatus | undefined): string | undefined {
  if (!roaming || roaming.status === 'NORWAY') return undefined;
  const { countryIso } = roaming;
  return (countryIso ? getCountryFlag(countryIso) : getContinentIllustration('satellite')) || undefined;
}

function makeBalance(
  { prepaidBalance: balance, isLoading }: SubscriptionFacts,
  placeText: string,
): SubscriptionCarouselItem['displayItem'] {
  const overline = getString('generic_balance');
  const { displayText, details } =
    balance?.balance === undefined
      ? missingFigure(isLoading)
      : { displayText: formatPrice(balance.balance), details: getString('generic_kr') };
  const accessibilityLabel = `${placeText}. ${overline}. ${displayText}. ${details}.`;
  return { overline, displayText, details, icon: 'BillsIcon', accessibilityLabel };
}

function makeDataFigure(
  subscription: MobileSubscription,
  { roamingStatus, usage, isLoading }: SubscriptionFacts,
  placeText: string,
): SubscriptionCarouselItem['displayItem'] {
  const { spoken, ...texts } = getSubscriptionUsageTexts(roamingStatus, usage, isLoading);
  const planIcon = hasUnlimitedData(subscription) ? 'InfinityIcon' : 'SubscriptionIcon';
  return {
    ...texts,
    icon: subscription.isCorporate ? 'BusinessIcon' : planIcon,
    accessibilityLabel: `${placeText}. ${texts.overline}. ${spoken}.`,
  };
}

function makeHighlight(usage: SubscriptionUsageSummary | undefined): SubscriptionCarouselItem['highlight'] {
  const [first, ...others] = usage?.extraDataPackagesNational ?? [];
  if (!first) return undefined;
  const text = others.length
    ? getString('generic_data_packages__format', { number: others.length + 1 })
    : (first.name ?? getString('usage_data_details_extra_domestic'));
  return { icon: 'DataPackageIcon', text };
}

/** The card of a mobile subscription: its data or balance, and its most used actions. */
export function createSubscriptionCard(
  subscription: MobileSubscription,
  place: Place,
  facts: SubscriptionFacts,
  actionDelegate: ActionDelegate,
): SubscriptionCarouselItem {
  const { msisdn, name, subscriptionProductId, isPrepaid, simcards } = subscription;
  const { actionInfos = [], roamingStatus, usage, user } = facts;
  const number = msisdn ? formatMsisdn(msisdn) : '';
  const userName = getCustomerDisplayName({ firstName: user?.firstName, lastName: user?.lastName });
  const tagline = name || getString('generic_subscription');
  const placeText = getString('PersonalOverviewScreen:sub_accessibility_label__format', { ...place });
  // A number may have no SIM card yet: the list may be empty, but the page of a single card would show an error.
  const openSims =
    simcards && simcards.length !== 1 ? 'openAllSubscriptionSimsOverview' : 'openSimCardOverview';
  return {
    key: msisdn,
    forwardId: msisdn,
    subscriptionProductId,
    displayItem: {
      ...(isPrepaid ? makeBalance(facts, placeText) : makeDataFigure(subscription, facts, placeText)),
      imageUrl: getCountryFlagForRoaming(roamingStatus),
    },
    quickActions: [
      ...createActionButtons(subscription, actionInfos, actionDelegate),
      {
        key: 'sim_overview',
        label: getString('PersonalOverviewScreen:sub_action_sim'),
        icon: 'SimIcon',
        onPress: () => actionDelegate[openSims](msisdn),
      },
      {
        key: 'usage_overview',
        label: getString('PersonalOverviewScreen:sub_action_usage'),
        icon: 'PieChartIcon',
        onPress: () => actionDelegate.openUsageOverview(msisdn),
      },
    ],
    slot: {
      title: userName ? `${number} - ${userName}` : number,
      tagline,
      accessibilityLabel: getSlotLabel(tagline, number),
      onPress: () => actionDelegate.openSubscriptionOverview(msisdn),
    },
    highlight: makeHighlight(usage),
  };
}
