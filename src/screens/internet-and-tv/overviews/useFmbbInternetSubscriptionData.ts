import {
  useFixedsubscriptionv2getFixedSubscription,
  useGetLoggedInCustomer,
  useGetMobileSubscription,
  useGetMobileSubscriptionOwner,
  useGetMobileSubscriptionPayer,
  useGetMobileSubscriptionUser,
} from '@/api-client';
import type { Role } from '@/api-client/shared-types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { canNavigateToChangeSpeedScreenFMBB } from '../model/canNavigateToChangeSpeedScreenFMBB';
import { getPageOfSubscription } from '../model/webPages';
import { getUserRoles } from './getUserRoles';
import type { ShownProduct } from './makeOverviewCards';
import { refetchEnabled } from './refetchEnabled';
import { useSpeedChange } from './useSpeedChange';

/** Name, address and people are those of the mobile subscription; prices and speed those of the fixed one. */
export function useFmbbInternetSubscriptionData(msisdn: string, subscriptionId: string) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const mobile = useGetMobileSubscription(endUserId, { textLanguage: getTextLanguageForAPI() });
  const fixed = useFixedsubscriptionv2getFixedSubscription(subscriptionId);
  const customer = useGetLoggedInCustomer();
  const roles = mobile.data?.roles;
  const unlessSelf = (role: Role) => ({ query: { enabled: !!roles && !roles.includes(role) } });
  const user = useGetMobileSubscriptionUser(endUserId, unlessSelf('USER'));
  const payer = useGetMobileSubscriptionPayer(endUserId, unlessSelf('PAYER'));
  const owner = useGetMobileSubscriptionOwner(endUserId, unlessSelf('OWNER'));
  // An antenna that is too slow is exchanged on the web. One that isn’t known may be too slow.
  const speedPage =
    fixed.data && canNavigateToChangeSpeedScreenFMBB(fixed.data.products)
      ? undefined
      : getPageOfSubscription('URLFmbbInternetChangeSpeedV2', subscriptionId);
  const { speedChange, refetch: refetchOffers } = useSpeedChange({
    subscriptionId,
    legalOperations: fixed.data?.legalOperations,
    webPage: speedPage,
  });

  const { streetName, streetNumber } = mobile.data?.fmbbInformation?.installationAddress ?? {};
  const product: ShownProduct | undefined = mobile.data && {
    name: mobile.data.name,
    address: streetName && streetNumber ? `${streetName} ${streetNumber}` : undefined,
    productIcon: 'TradlostBredbandIcon',
    prices: fixed.data?.mainProduct?.prices,
  };
  return {
    product,
    speedChange,
    failure: failureWithoutData(mobile),
    refetches: [() => refetchEnabled([mobile, fixed, customer, user, payer, owner]), refetchOffers],
    userRoles: getUserRoles({
      roles,
      customer: customer.data,
      user: user.data,
      payer: payer.data,
      payerRead: payer,
      owner: owner.data,
    }),
  };
}
