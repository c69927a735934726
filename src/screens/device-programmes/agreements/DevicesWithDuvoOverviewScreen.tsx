import {
  useFetchDuvoSubscriptionDetails,
  useFindDownPaymentSubscriptionsForLoggedInUser,
} from '@/api-client';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeAgreementListContent } from './makeAgreementListContent';

/** The devices that are paid month by month. */
export function DevicesWithDuvoOverviewScreen({
  navigation,
}: Pick<ScreenProps<'DevicesWithDuvoOverviewScreen'>, 'navigation'>) {
  const duvo = useFetchDuvoSubscriptionDetails();
  const downPayments = useFindDownPaymentSubscriptionsForLoggedInUser();
  return (
    <Screen
      layout="default"
      refreshHandlers={[duvo.refetch, downPayments.refetch]}
      content={makeAgreementListContent(duvo, downPayments, (imei, agreementType) =>
        navigation.navigate('AgreementDetailsScreen', { imei, agreementType }),
      )}
    />
  );
}
