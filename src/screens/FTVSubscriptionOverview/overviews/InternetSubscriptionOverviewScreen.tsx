import { useGetCustomerFeedbackUXSignals } from '@/access/surveys';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';
import { useBasicSubscriptionData } from '../model/useBasicSubscriptionData';
import { getPageOfSubscription } from '../model/webPages';
import { useEquipment } from './useEquipment';
import { useFTVScreenContent } from './useFTVScreenContent';
import { useSpeedChange } from './useSpeedChange';

/** Broadband over a cable. */
export function InternetSubscriptionOverviewScreen({
  params: { subscriptionId },
}: Pick<ScreenProps<'InternetSubscriptionOverviewScreen'>, 'params'>) {
  const { subscriptionInfo, error, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  const feedbackPrompt = useGetCustomerFeedbackUXSignals('internet_subscription_overview');
  const equipment = useEquipment(subscriptionId);
  // Speeds of such an agreement are sold on the web.
  const speedPage =
    subscriptionInfo?.agreementInfo?.type === 'drevel'
      ? getPageOfSubscription('URLFixedInternetChangeSpeed', subscriptionId)
      : undefined;
  const speedChange = useSpeedChange({
    subscriptionId: subscriptionInfo?.id ?? '',
    legalOperations: subscriptionInfo?.legalOperations,
    webPage: speedPage,
  });
  const makeErrorCard = useReadErrorCard();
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
    <Screen
      layout="default"
      refreshHandlers={[refetch, equipment.refetch]}
      content={makeScreenContent(
        error && !subscriptionInfo
          ? [{ data: [makeErrorCard(error, refetch, { title: getString('generic_error_message') })] }]
          : content,
      )}
    />
  );
}
