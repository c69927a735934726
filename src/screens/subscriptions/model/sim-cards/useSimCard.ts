import {
  useDozeZizuvarGetPukCodesForSubscription,
  useGetHandsets,
  useGetMobileSubscription,
} from '@/api-client';
import type { HandsetEntry } from '@/api-client/services/handsets/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import type { DeviceSimCard } from './types';
import { useIsAllowedToFetchPukCodes } from './useIsAllowedToFetchPukCodes';

const isChanging = (sim: DeviceSimCard | undefined) =>
  ['ADDING', 'REMOVING'].includes(sim?.barringStatus?.status ?? '');
/** Milliseconds; the network takes a few seconds to block or open a card. */
const barringCheckInterval = 3000;

interface WantedSimCard {
  msisdn?: string;
  find: (devices: HandsetEntry[] | undefined) => DeviceSimCard | undefined;
  /** Leaves the codes of a pet tracker's card unread. */
  skipsPetPuk?: boolean;
}

/** A SIM card, what its subscription tells of it, and its PUK codes where the customer may see them. */
export function useSimCard({ msisdn, find, skipsPetPuk = false }: WantedSimCard) {
  const handsets = useGetHandsets(undefined, {
    query: { refetchInterval: ({ state }) => (isChanging(find(state.data)) ? barringCheckInterval : false) },
  });
  const subscription = useGetMobileSubscription(msisdn && getPrefixForMsisdn(msisdn));
  const sim = find(handsets.data);
  const { subscriptionId, roles, petTrackerInfo } = subscription.data ?? {};
  const permission = useIsAllowedToFetchPukCodes(msisdn, roles);
  const hasPuk = !(skipsPetPuk && petTrackerInfo);
  const mayReadPuk = hasPuk && !!subscriptionId && !!sim?.iccId && permission.data;
  const puk = useDozeZizuvarGetPukCodesForSubscription(String(subscriptionId || ''), sim?.iccId ?? '', {
    query: { enabled: mayReadPuk },
  });
  // If the subscription or the permission can't be read, an error shows in place of the codes, not a refusal.
  const unread = subscription.data ? permission : subscription;
  const readPuk = () => {
    if (mayReadPuk) return puk;
    return sim && hasPuk && unread.error ? { error: unread.error, refetch: unread.refetch } : undefined;
  };
  const shownPuk = readPuk();
  const isPermissionKnown = !!roles && !permission.isLoading && !permission.error;
  return {
    handsets,
    sim,
    subscription: subscription.data,
    isSubscriptionLoading: subscription.isLoading,
    isPukRefused: hasPuk && !!handsets.data && isPermissionKnown && !permission.data,
    puk: shownPuk,
    refreshHandlers: [handsets.refetch, () => shownPuk?.refetch()],
  };
}
