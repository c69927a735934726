import { useGetMobileSubscriptions } from '@/api-client';
import type { OptionalItem } from '@/framework/content/types';
import { makeMenuCard } from '@/screens/shared/cards/makeMenuCard';

/** Opens the security services of the mobile subscriptions. No card for customers without a subscription. */
export function useGetSecurityServicesCard(onPress: () => void): OptionalItem {
  const { data: hasSubscriptions, isError } = useGetMobileSubscriptions({
    query: { select: (subscriptions) => subscriptions.length > 0 },
  });
  // After a failure the card stays: the page that it opens shows the error.
  if (!(hasSubscriptions ?? isError)) return undefined;
  return makeMenuCard({
    key: 'security_services_card',
    rowKey: 'security_services_card',
    icon: 'PhoneMobileIcon',
    title: 'GlenvoOverviewScreen:security_services_card_title',
    tagline: 'GlenvoOverviewScreen:security_services_card_tagline',
    onPress,
  });
}
