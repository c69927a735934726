import { millisecondsInHour } from 'date-fns/constants';
import { getOrderStatus } from '@/api-client';
import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import type { RouteParams } from '@/framework/navigation/types';
import { now } from '@/platform/clock';
import { isNotFound } from './failureOf';
import { useLastingValue } from './useLastingValue';

export interface StartedPayment {
  orderId: string;
  /** Identifies what is paid for (`namePurchase`). */
  purchase: string;
  /** Parameters of the result screen. */
  result: Omit<RouteParams<'VippsReceiverScreen'>, 'orderId'>;
  /** The customer has seen the result screen. */
  isShown?: boolean;
  startedAt: number;
}

/** Leaves out the amount, since the customer may choose another one for the next top-up. */
export const namePurchase = (type: string, msisdn: string, products: readonly object[] = []) =>
  JSON.stringify([type, msisdn, products]);

/** The last order of each purchase that was handed over to the payment app, until its outcome is known. */
export function useStartedPayment() {
  const started$ = useLastingValue<StartedPayment[]>('started payments');
  const getAll = () => started$.get() ?? [];
  return {
    start: (payment: Omit<StartedPayment, 'startedAt'>) =>
      started$.set([
        ...getAll().filter(({ purchase }) => purchase !== payment.purchase),
        { ...payment, startedAt: now() },
      ]),
    markShown: (payment: StartedPayment) =>
      started$.set(
        getAll().map((started) => (started === payment ? { ...payment, isShown: true } : started)),
      ),
    /** The order of that purchase, while it may still be paid or have been paid. */
    find(purchase: string): StartedPayment | undefined {
      const isOpen = ({ startedAt }: StartedPayment) => now() - startedAt < millisecondsInHour;
      return getAll().find((started) => started.purchase === purchase && isOpen(started));
    },
    end: (orderId: string) => started$.set(getAll().filter((started) => started.orderId !== orderId)),
  };
}

/** The customer has paid, though the order may not be carried out yet. */
export const isPaid = (status: OrderStatusResponse['orderStatus']) =>
  status === 'MONEY_RESERVED' || status === 'COMPLETE_SUCCESS';

/** Nothing for an order that the service doesn't know any more. */
export const readOrderStatus = (orderId: string): Promise<OrderStatusResponse['orderStatus']> =>
  getOrderStatus(orderId).then(
    ({ orderStatus }) => orderStatus,
    (error: unknown) => {
      if (isNotFound(error)) return undefined;
      throw error;
    },
  );
