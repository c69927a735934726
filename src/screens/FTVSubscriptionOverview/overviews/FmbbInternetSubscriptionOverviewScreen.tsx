import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useReadErrorCard } from '@/screens/shared/useReadErrorCard';
import { useEquipment } from './useEquipment';
import { useFmbbInternetSubscriptionData } from './useFmbbInternetSubscriptionData';
import { useFTVScreenContent } from './useFTVScreenContent';

/** Broadband at home over the mobile network. */
export function FmbbInternetSubscriptionOverviewScreen({
  params: { msisdn, subscriptionId },
}: Pick<ScreenProps<'FmbbInternetSubscriptionOverviewScreen'>, 'params'>) {
  const { error, refetch, ...subscription } = useFmbbInternetSubscriptionData(msisdn, subscriptionId);
  const equipment = useEquipment(subscriptionId);
  const makeErrorCard = useReadErrorCard();
  const content = useFTVScreenContent({ subscriptionId, equipment, ...subscription });
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch, equipment.refetch]}
      content={makeScreenContent(
        error
          ? [{ data: [makeErrorCard(error, refetch, { title: getString('generic_error_message') })] }]
          : content,
      )}
    />
  );
}
