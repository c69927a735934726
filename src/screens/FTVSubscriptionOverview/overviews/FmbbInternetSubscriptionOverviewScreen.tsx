import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useEquipment } from './useEquipment';
import { useFmbbInternetSubscriptionData } from './useFmbbInternetSubscriptionData';
import { useFTVScreenContent } from './useFTVScreenContent';
import { useOverviewError } from './useOverviewError';

/** Broadband at home over the mobile network. */
export function FmbbInternetSubscriptionOverviewScreen({
  params: { msisdn, subscriptionId },
}: Pick<ScreenProps<'FmbbInternetSubscriptionOverviewScreen'>, 'params'>) {
  const { error, refetch, ...subscription } = useFmbbInternetSubscriptionData(msisdn, subscriptionId);
  const equipment = useEquipment(subscriptionId);
  const makeError = useOverviewError();
  const content = useFTVScreenContent({ subscriptionId, equipment, ...subscription });
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch, equipment.refetch]}
      content={makeScreenContent(error ? makeError(error, refetch) : content)}
    />
  );
}
