import { useQueryClient } from '@tanstack/react-query';
import { postProductOrder } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useObservable } from '@/core/useObservable';
import { wait } from '@/core/wait';
import { markOrderedOptimistically } from '@/screens/add-on-services/model/markOrderedOptimistically';
import type { ChangedThing } from '@/screens/shared/changing/ChangedThing';
import { sendNow } from '@/screens/shared/changing/sendNow';
import { runAlone, useSendingAmong } from '@/screens/shared/changing/useIsSending';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { useTellFailure } from '@/screens/shared/changing/useTellFailure';

/** Milliseconds that the service needs to activate a new level. */
const activationTime = 5000;

/**
 * The name that the screens of add-on services give to their changes: they can change the level too, so they share the
 * busy state.
 */
const servicesOf = (msisdn: string): ChangedThing => `services of ${msisdn}`;

/** Changes the level of a number. After a refusal the current level is selected again, and a snack says why. */
export function useChangeLevel(numbers: readonly string[], familyIds: readonly number[]) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { sending, findIsSending } = useSendingAmong(numbers.map(servicesOf));
  const chosenIds$ = useLastingValue<Partial<Record<string, number>>>('levels of network protection');
  const chosenIds = useObservable(chosenIds$) ?? {};

  const choose = (msisdn: string, productId: number | undefined) =>
    chosenIds$.set({ ...chosenIds$.get(), [msisdn]: productId });
  const order = async (msisdn: string, productId: number) => {
    choose(msisdn, productId);
    const outcome = await sendNow(client, servicesOf(msisdn), ['mobile-product'], {
      send: () => postProductOrder(getPrefixForMsisdn(msisdn), { addProductIds: String(productId) }),
      followUp: () => markOrderedOptimistically(client, msisdn, productId, { replacedFamilyIds: familyIds }),
    });
    if (outcome.status === 'failed') tellFailure([outcome.title, outcome.description]);
    choose(msisdn, undefined);
    if (outcome.status === 'done') await wait(activationTime);
  };
  return {
    findChoice: (msisdn: string) => ({
      chosenId: chosenIds[msisdn],
      isOrdering: sending.includes(servicesOf(msisdn)),
    }),
    onOrder: (msisdn: string, productId: number) =>
      void runAlone(findIsSending(servicesOf(msisdn)), () => order(msisdn, productId)),
  };
}
