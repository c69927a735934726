import { useGetMobileSubscriptionUser } from '@/api-client';
import type { Role } from '@/api-client/shared-types';
import { getAge } from '@/core/dates';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { remoteNumber } from '@/core/remote-config/remoteConfig';

/** Users see their own codes; an owner sees those of a child. */
export function mayFetchPukCodes(roles: readonly Role[] | undefined, birthDate: Date | undefined): boolean {
  if (roles?.includes('USER')) return true;
  if (!roles?.includes('OWNER') || !birthDate) return false;
  const { years } = getAge(birthDate);
  // A birth date in the future is wrong, so the user may be an adult.
  return years >= 0 && years < remoteNumber('underageUserAge');
}

/** `roles` are the customer's on the subscription. While they are unknown, the answer is loading. */
export function useIsAllowedToFetchPukCodes(msisdn?: string, roles?: readonly Role[]) {
  const dependsOnAge = !!roles?.includes('OWNER') && !roles.includes('USER');
  const user = useGetMobileSubscriptionUser(getPrefixForMsisdn(msisdn ?? ''), {
    query: { enabled: !!msisdn && dependsOnAge },
  });
  return {
    data: mayFetchPukCodes(roles, user.data?.birthDate),
    isLoading: !roles || (dependsOnAge && user.isPending),
    /** Set when the user's age can't be read, so that `data` is false without being a refusal. */
    error: (dependsOnAge && !user.data && user.error) || undefined,
    refetch: user.refetch,
  };
}
