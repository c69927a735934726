import type { ScreenProps } from '@/framework/navigation/types';
import { FTVSubscriptionOverview } from './FTVSubscriptionOverview';
import { useEquipment } from './useEquipment';
import { useFmbbInternetSubscriptionData } from './useFmbbInternetSubscriptionData';
import { useFTVScreenContent } from './useFTVScreenContent';

/** Broadband at home over the mobile network. */
export function FmbbInternetSubscriptionOverviewScreen({
  params: { msisdn, subscriptionId },
}: Pick<ScreenProps<'FmbbInternetSubscriptionOverviewScreen'>, 'params'>) {
  const { failure, refetches, ...subscription } = useFmbbInternetSubscriptionData(msisdn, subscriptionId);
  const equipment = useEquipment(subscriptionId);
  const content = useFTVScreenContent({ subscriptionId, equipment, ...subscription });
  return (
    <FTVSubscriptionOverview
      content={content}
      failure={failure}
      refetches={[...refetches, equipment.refetch]}
    />
  );
}
