import { useGetMobileSubscriptions } from '@/api-client';
import type { FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { useOnboardingValuesPreference } from '@/core/preferences/useOnboardingValuesPreference';
import { useGetFixedSubscriptionsV2WithFix } from '@/screens/internet-and-tv/model/useGetFixedSubscriptionsV2WithFix';

/** Until the customer chooses, `chosen` is their first voice number. Only without one does the first subscription count. */
const findPrimarySubscription = (subscriptions: readonly MobileSubscription[] = [], chosen?: string) =>
  chosen ? subscriptions.find(({ msisdn }) => isSameNumber(msisdn, chosen)) : subscriptions[0];

const findPrimaryAddress = (subscriptions: readonly FixedSubscription[] = [], chosen?: string) =>
  subscriptions.find(({ address }) => address?.addressId && String(address.addressId) === chosen);

/** The customer's main number and the subscription at their main address. */
export function useCustomerPreferredPrimarySubscriptions() {
  const [chosen] = useOnboardingValuesPreference();
  const mobile = useGetMobileSubscriptions();
  const fixed = useGetFixedSubscriptionsV2WithFix();
  return {
    primarySubscription: {
      value: findPrimarySubscription(mobile.data, chosen?.primaryMobileSubscription),
      status: mobile.status,
    },
    primaryAddress: {
      value: findPrimaryAddress(fixed.data?.subscriptions, chosen?.primaryFixedAddress),
      status: fixed.status,
    },
  };
}
