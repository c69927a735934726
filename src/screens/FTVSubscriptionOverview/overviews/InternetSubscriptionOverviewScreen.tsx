import { useGetCustomerFeedbackUXSignals } from '@/access/surveys';
import type { ScreenProps } from '@/framework/navigation/types';
import { useBasicSubscriptionData } from '../model/useBasicSubscriptionData';
import { getPageOfSubscription } from '../model/webPages';
import { FTVSubscriptionOverview } from './FTVSubscriptionOverview';
import { useEquipment } from './useEquipment';
import { useFTVScreenContent } from './useFTVScreenContent';
import { useSpeedChange } from './useSpeedChange';

/** Broadband over a cable. */
export function InternetSubscriptionOverviewScreen({
  params: { subscriptionId },
}: Pick<ScreenProps<'InternetSubscriptionOverviewScreen'>, 'params'>) {
  const { subscriptionInfo, failure, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  const feedbackPrompt = useGetCustomerFeedbackUXSignals('internet_subscription_overview');
  const equipment = useEquipment(subscriptionId);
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
  const content = useFTVScreenContent({
    subscriptionId,
    product: subscriptionInfo && {
      name: subscriptionInfo.mainProduct?.names?.text || subscriptionInfo.subscriptionName,
      address: subscriptionInfo.address?.addressLine1,
      productIcon: 'FiberIcon',
      prices: subscriptionInfo.mainProduct?.prices,
    },
    speedChange,
    equipment,
    orderEquipmentLink: getPageOfSubscription('URLFixedOrderEquipment', subscriptionId),
    userRoles,
    feedbackPrompt,
  });
  return (
    <FTVSubscriptionOverview
      content={content}
      failure={failure}
      refetches={[refetch, refetchOffers, equipment.refetch]}
    />
  );
}
