import type { Customer } from '@/api-client/shared-types';
import { getCustomerDisplayName } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import type { Failure } from '@/screens/shared/reading/queryState';
import { hasLyndaroSubscription } from '../model/hasLyndaroSubscription';
import type { CarouselRecord, StreamingBundleWithPlans, SubscriptionCarouselItem } from '../types';
import { createErrorCard } from './createErrorCard';

interface LyndaroCarousel {
  bundles: StreamingBundleWithPlans[];
  isLoading: boolean;
  error: Failure;
  customer: Pick<Customer, 'firstName' | 'lastName'> | undefined;
  openLink: (address: string) => void;
  urlManageServices: string;
  urlWhatToWatch: string;
  urlManagePayment: string;
}

/** The cards of the streaming bundles. */
export function getLyndaroCarouselItems({
  bundles,
  isLoading,
  error,
  customer,
  openLink,
  urlManageServices,
  urlWhatToWatch,
  urlManagePayment,
}: LyndaroCarousel): { cardItems: CarouselRecord[]; isLoading: boolean; isError: boolean } {
  if (!hasLyndaroSubscription({ bundles, isLoading, error }))
    return { cardItems: [], isLoading: false, isError: false };
  if (error) return { cardItems: [createErrorCard(1, error)], isLoading: false, isError: true };

  const customerName = getCustomerDisplayName(customer ?? {});
  const quickActions: SubscriptionCarouselItem['quickActions'] = [
    {
      key: 'manage_content_quick_action',
      label: getString('PersonalOverviewScreen:lyndaro_quick_action_manage_content'),
      icon: 'EditIcon',
      onPress: () => openLink(urlManageServices),
    },
    {
      key: 'what_to_watch_quick_action',
      label: getString('PersonalOverviewScreen:lyndaro_quick_action_watch_tips'),
      icon: 'StarOutlineIcon',
      onPress: () => openLink(urlWhatToWatch),
    },
    {
      key: 'payment_info_quick_action',
      label: getString('PersonalOverviewScreen:lyndaro_quick_action_payment'),
      icon: 'CreditCardIcon',
      onPress: () => openLink(urlManagePayment),
    },
  ];
  const slot: SubscriptionCarouselItem['slot'] = {
    title: customerName,
    tagline: getString('PersonalOverviewScreen:lyndaro_sub_tagline'),
    interactiveIcon: 'InfoCircleOutlineIcon',
    accessibilityLabel: getString('PersonalOverviewScreen:lyndaro_subscription_accessibility_label__format', {
      customerName,
    }),
  };
  const cardItems = bundles.map((bundle, index) => ({
    key: bundle.bundleId || `lyndaro_${index}`,
    forwardId: bundle.bundleId,
    ...describeServices(bundle),
    quickActions,
    slot,
  }));
  return { cardItems, isLoading, isError: false };
}

function describeServices({
  subscribedPlanVariant = [],
  usedPointCount: services = subscribedPlanVariant.length,
  numOfActivePlans,
}: StreamingBundleWithPlans): Pick<SubscriptionCarouselItem, 'accessibilityLabel' | 'displayItem'> {
  const counts = { part: numOfActivePlans ?? '–', whole: services };
  return {
    accessibilityLabel: getString('PersonalOverviewScreen:lyndaro_sub_accessibility_label__format', counts),
    displayItem: {
      overline: getString('PersonalOverviewScreen:lyndaro_sub_overline'),
      displayText: getString(
        services === 1
          ? 'PersonalOverviewScreen:lyndaro_sub_display_single__format'
          : 'PersonalOverviewScreen:lyndaro_sub_display__format',
        { services },
      ),
      details:
        numOfActivePlans === services
          ? getString('PersonalOverviewScreen:lyndaro_sub_all_services_activated')
          : getString('PersonalOverviewScreen:lyndaro_sub_services_activated__format', counts),
      icon: 'VideoOnDemandIcon',
    },
  };
}
