import {
  useFindAvailableInsuranceProducts,
  useFindInsuranceSubscriptionsForLoggedInUser,
  useGetLoggedInCustomer,
} from '@/api-client';
import { getCustomerDisplayName } from '@/core/format/names';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { getCustomerServiceURL } from '@/screens/shared/parseCustomerServiceURL';
import { makeInsuranceChangeContent } from './makeInsuranceChangeContent';

/** What the insurance of a device can be changed to. */
export function InsuranceChangeScreen({
  params: { imei, agreementId },
  navigation,
}: ScreenProps<'InsuranceChangeScreen'>) {
  const insurances = useFindInsuranceSubscriptionsForLoggedInUser();
  const offers = useFindAvailableInsuranceProducts(imei);
  const { data: customer } = useGetLoggedInCustomer();
  const openLink = useLinkOpener();
  const customerService = getCustomerServiceURL();
  return (
    <Screen
      layout="default"
      refreshHandlers={[offers.refetch, insurances.refetch]}
      content={makeInsuranceChangeContent({
        imei,
        agreementId,
        insurances,
        offers,
        customerName: customer && getCustomerDisplayName({ ...customer, middleName: undefined }),
        onChoose: (insuranceProductId) =>
          navigation.push('InsuranceOrderDetailsScreen', { imei, insuranceProductId }),
        onContact: customerService ? () => openLink(customerService) : undefined,
      })}
    />
  );
}
