import { useFixedsubscriptionv2getFixedSubscriptions, useGetMobileSubscriptions } from '@/api-client';
import type { FixedSubscriptions } from '@/api-client/services/fixed-subscription-v2/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';

const chooseMobile = (subscriptions: MobileSubscription[]) =>
  subscriptions.filter(
    ({ roles, subscriptionType, subscriptionFamily }) =>
      roles.includes('USER') && subscriptionType !== 'FMBB' && subscriptionFamily !== 'PET_TRACKER',
  );

const chooseFixed = ({ subscriptions = [] }: FixedSubscriptions) =>
  subscriptions.filter(({ roles }) => roles?.includes('USER'));

/** The mobile subscriptions that the customer may see first. */
export const usePossiblePrimarySubscriptions = () =>
  useGetMobileSubscriptions({ query: { select: chooseMobile } });

/** The internet and TV subscriptions whose address the customer may see first. */
export const usePossiblePrimaryFixedSubscriptions = () =>
  useFixedsubscriptionv2getFixedSubscriptions({ query: { select: chooseFixed } });

/** Their addresses, each once; none while there is no data. */
export function usePossiblePrimaryAddressIdentifiers() {
  const query = usePossiblePrimaryFixedSubscriptions();
  const ids = query.data?.flatMap(({ address }) => address?.addressId || []) ?? [];
  return { ...query, data: [...new Set(ids)] };
}
