import {
  useFixedsubscriptionv2getFixedSubscription,
  useGetLoggedInCustomer,
  useGetOwnerDetails,
  useGetPayerDetails,
  useGetUserDetails,
} from '@/api-client';
import type { Role } from '@/api-client/shared-types';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { getUserRoles } from './getUserRoles';
import { refetchEnabled } from './refetchEnabled';

/** One internet or TV subscription and its people. People who can't be read are left out. */
export function useBasicSubscriptionData(subscriptionId: string) {
  const subscription = useFixedsubscriptionv2getFixedSubscription(subscriptionId);
  const customer = useGetLoggedInCustomer();
  const { data: subscriptionInfo } = subscription;
  const roles = subscriptionInfo?.roles;
  const unlessSelf = (role: Role) => ({ query: { enabled: !!roles && !roles.includes(role) } });
  const user = useGetUserDetails(subscriptionId, unlessSelf('USER'));
  const owner = useGetOwnerDetails(subscriptionId, unlessSelf('OWNER'));
  const payer = useGetPayerDetails(subscriptionId, unlessSelf('PAYER'));
  return {
    subscriptionInfo,
    /** Why there is no subscription to show. */
    failure: failureWithoutData(subscription),
    refetch: () => refetchEnabled([subscription, customer, user, owner, payer]),
    userRoles: getUserRoles({
      roles,
      customer: customer.data,
      user: user.data?.customer,
      payer: payer.data?.customer,
      payerRead: payer,
      owner: owner.data?.customer,
    }),
  };
}
