import { useGetCustomerFeedbackUXSignals } from '@/access/surveys';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useBasicSubscriptionData } from '../model/useBasicSubscriptionData';
import { getPageOfSubscription } from '../model/webPages';
import { useEquipment } from './useEquipment';
import { useFTVScreenContent } from './useFTVScreenContent';
import { useOverviewError } from './useOverviewError';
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
  const makeError = useOverviewError();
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
      content={makeScreenContent(error && !subscriptionInfo ? makeError(error, refetch) : content)}
    />
  );
}
