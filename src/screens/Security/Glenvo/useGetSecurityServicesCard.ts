import { useGetMobileSubscriptions } from '@/api-client';
import type { OptionalItem } from '@/framework/content/types';
import { makeMenuCard } from '@/screens/shared/makeMenuCard';

/** The way to what each mobile subscription has; nothing for customers without one. */
export function useGetSecurityServicesCard(onPress: () => void): OptionalItem {
  const { data: hasSubscriptions, isError } = useGetMobileSubscriptions({
    query: { select: (subscriptions) => subscriptions.length > 0 },
  });
  // After a failure the page itself tells of it.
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
