import { millisecondsInHour, millisecondsInSecond } from 'date-fns/constants';
import { order } from '@/api-client';
import { wait } from '@/core/wait';
import { useSend } from '@/screens/shared/changing/useSend';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { markCancelledOptimistically } from '../model/markCancelledOptimistically';
import { markOrderedOptimistically } from '../model/markOrderedOptimistically';

interface Change {
  productId?: number;
  /** The product to cancel. */
  inventoryProductId?: string;
  /** Title of the message when the order fails. */
  name: string;
}

/** Orders and cancels at once, without a confirmation screen, as switches do. */
export function useImmediateOrder(msisdn: string, refetch: () => Promise<{ isError: boolean }>) {
  const { isBusy, run } = useSend(`services of ${msisdn}`, invalidatedByAddOnChange);
  const change = ({ productId, inventoryProductId, name }: Change) =>
    run({
      subject: name,
      send: () =>
        order({
          msisdn,
          type: 'CHANGE_ADDON_PRODUCTS',
          productsToAdd: productId === undefined ? [] : [{ productId }],
          productsToRemove: inventoryProductId ? [{ inventoryProductId: Number(inventoryProductId) }] : [],
        }),
      followUp: (queryClient) => {
        if (productId !== undefined) markOrderedOptimistically(queryClient, msisdn, productId);
        if (inventoryProductId) markCancelledOptimistically(queryClient, msisdn, inventoryProductId);
      },
      // The service takes a moment to list the order. Until that is read, another press would send it again,
      // also after this page is closed and opened again.
      onSuccess: async () => {
        await wait(3 * millisecondsInSecond);
        for (
          let pause = millisecondsInSecond;
          (await refetch()).isError && pause < millisecondsInHour;
          pause *= 2
        )
          await wait(pause);
        await wait(millisecondsInSecond);
      },
    });
  return { isBusy, change };
}
