import { useGetHandsets, useGetMobileSubscription, useGetMobileSubscriptionUser } from '@/api-client';
import type { NamedCustomer } from '@/core/format/names';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getTerms } from '@/core/terms';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { findSimCard } from '../model/sim-cards/findSimCard';

/** Somebody without a first or last name isn't named. */
function nameUser(user?: Pick<NamedCustomer, 'firstName' | 'middleName' | 'lastName'>) {
  if (!user?.firstName || !user.lastName) return {};
  const names = [user.firstName, user.middleName, user.lastName].filter((name) => !!name);
  return { fullName: names.join(' '), initials: names.map((name) => name?.charAt(0)).join('') };
}

export function useReplaceSimCardDataSource(msisdn: string) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const handsets = useGetHandsets();
  const subscription = useGetMobileSubscription(endUserId);
  const user = useGetMobileSubscriptionUser(endUserId);
  return {
    isLoading: handsets.isPending || subscription.isPending || user.isPending,
    data: {
      isCorporate: subscription.data?.isCorporate ?? false,
      customer: nameUser(user.data),
      simName: findSimCard(handsets.data, { msisdn })?.name,
      // The subscription may have terms of its own, so without it nobody knows which apply.
      terms:
        subscription.data && getTerms({ productTexts: subscription.data.texts, termsType: 'mobileServices' }),
    },
    error: failureWithoutData(subscription),
    refetchHandsets: handsets.refetch,
    refetchUserSubscription: subscription.refetch,
    refetchUserIds: user.refetch,
  };
}
