import { useFindInsuranceSubscriptionsForLoggedInUser, useGetAgreements } from '@/api-client';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeInsuranceOverviewContent } from './makeInsuranceOverviewContent';

export function InsuranceOverviewScreen({
  navigation,
}: Pick<ScreenProps<'InsuranceOverviewScreen'>, 'navigation'>) {
  const insurances = useFindInsuranceSubscriptionsForLoggedInUser();
  const agreements = useGetAgreements();
  return (
    <Screen
      layout="default"
      refreshHandlers={[insurances.refetch, agreements.refetch]}
      content={makeInsuranceOverviewContent({
        insurances,
        agreements,
        onOpen: (insuranceId, imei) =>
          navigation.navigate('HandsetInsuranceDetailsScreen', { insuranceId, imei }),
      })}
    />
  );
}
