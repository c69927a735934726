import {
  useFindAvailableInsuranceProducts,
  useFindInsuranceSubscriptionsForLoggedInUser,
  useGetProofOfInsurance,
} from '@/api-client';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { findInsurance } from './findInsurance';
import { makeInsuranceDetailsContent } from './makeInsuranceDetailsContent';

/**
 * Whether a read failed, other than with "not found". Its shortcut is shown then: the page behind it has the error and
 * a retry.
 */
function isUnread(query: Parameters<typeof failureWithoutData>[0]): boolean {
  const error = failureWithoutData(query);
  return !!error && !isNotFound(error);
}

/** One insurance of one device. */
export function HandsetInsuranceDetailsScreen({
  params: { insuranceId, imei },
  navigation,
}: ScreenProps<'HandsetInsuranceDetailsScreen'>) {
  const insurances = useFindInsuranceSubscriptionsForLoggedInUser();
  const insurance = findInsurance(insurances.data, imei, insuranceId);
  const proof = useGetProofOfInsurance(imei);
  const mayChange = !!insurance?.allowedActions?.includes('CHANGE_INSURANCE');
  const offers = useFindAvailableInsuranceProducts(imei, { query: { enabled: mayChange } });
  const openLink = useLinkOpener();
  return (
    <Screen
      layout="default"
      refreshHandlers={[insurances.refetch, proof.refetch, () => mayChange && offers.refetch()]}
      content={
        insurance
          ? makeInsuranceDetailsContent({
              insurance,
              hasProof: !!proof.data?.text || isUnread(proof),
              canChange: mayChange && (!!offers.data?.products?.length || isUnread(offers)),
              onShowProof: () => navigation.navigate('ProofOfInsuranceScreen', { imei }),
              onChange: () =>
                navigation.navigate('InsuranceChangeScreen', { agreementId: insuranceId, imei }),
              openLink,
            })
          : makeScreenContent([{ data: makeMissingContent(insurances, { spinnerSize: 'large' }) }])
      }
    />
  );
}
