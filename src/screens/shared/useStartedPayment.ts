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

/** The last order that was handed over to the payment app, until its outcome is known. */
export function useStartedPayment() {
  const started$ = useLastingValue<StartedPayment>('started payment');
  return {
    start: (payment: Omit<StartedPayment, 'startedAt'>) => started$.set({ ...payment, startedAt: now() }),
    markShown(payment: StartedPayment) {
      if (started$.get() === payment) started$.set({ ...payment, isShown: true });
    },
    /** The order of that purchase, while it may still be paid or have been paid. */
    find(purchase: string): StartedPayment | undefined {
      const started = started$.get();
      const isOpen = started?.purchase === purchase && now() - started.startedAt < millisecondsInHour;
      return isOpen ? started : undefined;
    },
    end(orderId: string) {
      if (started$.get()?.orderId === orderId) started$.set(undefined);
    },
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
