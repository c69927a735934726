import type { QueryClient } from '@tanstack/react-query';
import {
  getGetAllMobileSubscriptionsForUserQueryKey,
  getGetHandsetsQueryKey,
  getGetMobileSubscriptionQueryKey,
} from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import type { SimCard } from '@/api-client/shared-types';
import { updateBriefly } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn, isSameNumber } from '@/core/format/phoneNumbers';

/** Optimistic update of a SIM card, which is in the list of devices and in its subscription. */
export function updateSimCardOptimistically(
  client: QueryClient,
  msisdn: string,
  change: (simCard: SimCard) => Partial<SimCard>,
): void {
  const changeCard = <Card extends SimCard>(simCard: Card): Card =>
    isSameNumber(simCard.msisdn, msisdn) ? { ...simCard, ...change(simCard) } : simCard;
  const changeSubscription = (known: MobileSubscription) =>
    known.simcards ? { ...known, simcards: known.simcards.map(changeCard) } : known;
  const devices = client.getQueryData(getGetHandsetsQueryKey()) ?? [];
  const numbers = devices.flatMap(({ simCard }) => simCard?.subscription?.msisdn ?? []);

  updateBriefly(client, getGetHandsetsQueryKey(), (known) =>
    known.map((device) => (device.simCard ? { ...device, simCard: changeCard(device.simCard) } : device)),
  );
  // The list of all cards may have been opened from any of the customer's numbers.
  for (const endUserId of new Set([msisdn, ...numbers].map(getPrefixForMsisdn))) {
    updateBriefly(client, getGetMobileSubscriptionQueryKey(endUserId), changeSubscription);
    updateBriefly(client, getGetAllMobileSubscriptionsForUserQueryKey(endUserId), (known) =>
      known.map(changeSubscription),
    );
  }
}
