import { useGetCustomerFeedbackUXSignals } from '@/access/surveys';
import type { ScreenProps } from '@/framework/navigation/types';
import { FTVSubscriptionOverview } from './FTVSubscriptionOverview';
import { useEquipment } from './useEquipment';
import { useFTVScreenContent } from './useFTVScreenContent';
import { useInternetData } from './useInternetData';

/** Broadband over a cable. */
export function InternetSubscriptionOverviewScreen({
  params: { subscriptionId },
}: Pick<ScreenProps<'InternetSubscriptionOverviewScreen'>, 'params'>) {
  const { failure, refetches, ...subscription } = useInternetData(subscriptionId);
  const feedbackPrompt = useGetCustomerFeedbackUXSignals('internet_subscription_overview');
  const equipment = useEquipment(subscriptionId);
  const content = useFTVScreenContent({ subscriptionId, equipment, feedbackPrompt, ...subscription });
  return (
    <FTVSubscriptionOverview
      content={content}
      failure={failure}
      refetches={[...refetches, equipment.refetch]}
    />
  );
}
