import { getPageOfSubscription } from '../model/webPages';
import type { ShownProduct } from './makeOverviewCards';
import { useBasicSubscriptionData } from './useBasicSubscriptionData';
import { useSpeedChange } from './useSpeedChange';

/** What the overview of broadband over a cable tells, apart from the equipment. */
export function useInternetData(subscriptionId: string) {
  const { subscriptionInfo, failure, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  // Speeds of such an agreement are sold on the web.
  const speedPage =
    subscriptionInfo?.agreementInfo?.type === 'drevel'
      ? getPageOfSubscription('URLFixedInternetChangeSpeed', subscriptionId)
      : undefined;
  const { speedChange, refetch: refetchOffers } = useSpeedChange({
    subscriptionId: subscriptionInfo?.id ?? '',
    legalOperations: subscriptionInfo?.legalOperations,
    webPage: speedPage,
  });
  const product: ShownProduct | undefined = subscriptionInfo && {
    name: subscriptionInfo.mainProduct?.names?.text || subscriptionInfo.subscriptionName,
    address: subscriptionInfo.address?.addressLine1,
    productIcon: 'FiberIcon',
    prices: subscriptionInfo.mainProduct?.prices,
  };
  return {
    product,
    speedChange,
    orderEquipmentLink: getPageOfSubscription('URLFixedOrderEquipment', subscriptionId),
    failure,
    refetches: [refetch, refetchOffers],
    userRoles,
  };
}
