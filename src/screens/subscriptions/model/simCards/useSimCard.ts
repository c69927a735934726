import {
  useDozeZizuvarGetPukCodesForSubscription,
  useGetHandsets,
  useGetMobileSubscription,
} from '@/api-client';
import type { HandsetEntry } from '@/api-client/services/handsets/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import type { RouteParams } from '@/framework/navigation/types';
import { findSimCard } from './findSimCard';
import { useIsAllowedToFetchPukCodes } from './useIsAllowedToFetchPukCodes';

const isChanging = ({ simCard }: HandsetEntry) =>
  ['ADDING', 'REMOVING'].includes(simCard?.barringStatus?.status ?? '');
/** Milliseconds; the network takes a few seconds to block or open a card. */
const changeCheck = 3000;

/** A SIM card, what its subscription tells of it, and its PUK codes where the customer may see them. */
export function useSimCard({ iccId, simMsisdn }: RouteParams<'SimCardOverviewScreen'>) {
  const handsets = useGetHandsets(undefined, {
    query: { refetchInterval: ({ state }) => (state.data?.some(isChanging) ? changeCheck : false) },
  });
  const subscription = useGetMobileSubscription(getPrefixForMsisdn(simMsisdn), undefined, {
    query: { enabled: !!simMsisdn },
  });
  const sim = findSimCard(handsets.data, { iccId, msisdn: simMsisdn });
  const { subscriptionId, roles } = subscription.data ?? {};
  const permission = useIsAllowedToFetchPukCodes(simMsisdn, roles);
  const mayReadPuk = !!subscriptionId && !!sim?.iccId && permission.data;
  const puk = useDozeZizuvarGetPukCodesForSubscription(String(subscriptionId || ''), sim?.iccId ?? '', {
    query: { enabled: mayReadPuk },
  });
  // Where these can't be read, the customer isn't refused the codes: nobody knows.
  const unread = subscription.data ? permission : subscription;
  const readPuk = () => {
    if (mayReadPuk) return puk;
    return sim && unread.error ? { error: unread.error, refetch: unread.refetch } : undefined;
  };
  const shownPuk = readPuk();
  return {
    handsets,
    sim,
    subscription: subscription.data,
    isPukRefused:
      !!handsets.data && !!roles && !permission.isLoading && !permission.error && !permission.data,
    puk: shownPuk,
    refreshHandlers: [handsets.refetch, () => shownPuk?.refetch()],
  };
}
