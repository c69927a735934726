import { useFixedsubscriptionv2getFixedSubscriptions, useGetMobileSubscriptions } from '@/api-client';
import type {
  FixedSubscription,
  FixedSubscriptions,
} from '@/api-client/services/fixed-subscription-v2/types';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { withNumber } from './useNumberedSubscriptions';

const ownNumbers = (subscriptions: MobileSubscription[]) =>
  withNumber(subscriptions).filter(
    ({ roles, subscriptionType, subscriptionFamily }) =>
      roles.includes('USER') && subscriptionType !== 'FMBB' && subscriptionFamily !== 'PET_TRACKER',
  );

const ownFixedSubscriptions = ({ subscriptions = [] }: FixedSubscriptions) =>
  subscriptions.filter(({ roles }) => roles?.includes('USER'));

/** The distinct address ids, without 0, which means no address. */
const getAddressIdentifiers = (subscriptions: readonly FixedSubscription[] = []): number[] => [
  ...new Set(subscriptions.flatMap(({ address }) => address?.addressId || [])),
];

/** The numbers among which the customer may choose a primary one. */
export const usePossiblePrimarySubscriptions = () =>
  useGetMobileSubscriptions({ query: { select: ownNumbers } });

export const usePossiblePrimaryFixedSubscriptions = () =>
  useFixedsubscriptionv2getFixedSubscriptions({ query: { select: ownFixedSubscriptions } });

/** The addresses among which the customer may choose a primary one. */
export function usePossiblePrimaryAddressIdentifiers() {
  const { data, error, isPending, status, refetch } = usePossiblePrimaryFixedSubscriptions();
  return { data: getAddressIdentifiers(data), error, isPending, status, refetch };
}
