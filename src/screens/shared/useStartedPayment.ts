import { millisecondsInHour } from 'date-fns/constants';
import { getOrderStatus } from '@/api-client';
import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { StartedPayment } from '@/core/preferences/schema';
import { now } from '@/platform/clock';
import { isNotFound } from './failureOf';

/** Leaves out the amount, since the customer may choose another one for the next top-up. */
export const namePurchase = (type: string, msisdn: string, products: readonly object[] = []) =>
  JSON.stringify([type, msisdn, products]);

const isOpen = ({ startedAt }: StartedPayment) => now() - startedAt < millisecondsInHour;

/**
 * The last order of each purchase that was handed over to the payment app, and each employer's invoice whose payment page
 * was opened, until its outcome is known. They are kept on the device: the app may be closed, or its page reloaded, while
 * the customer pays.
 */
export function useStartedPayment() {
  const preferences = usePreferencesService();
  const getAll = () => preferences.get('startedPayments').filter(isOpen);
  return {
    start: (payment: Omit<StartedPayment, 'startedAt'>) =>
      preferences.set('startedPayments', [
        ...getAll().filter(({ purchase }) => purchase !== payment.purchase),
        { ...payment, startedAt: now() },
      ]),
    markShown: ({ orderId }: StartedPayment) =>
      preferences.set(
        'startedPayments',
        getAll().map((started) => (started.orderId === orderId ? { ...started, isShown: true } : started)),
      ),
    /** The order of that purchase, while it may still be paid or have been paid. */
    find: (purchase: string) => getAll().find((started) => started.purchase === purchase),
    end: (orderId: string) =>
      preferences.set(
        'startedPayments',
        getAll().filter((started) => started.orderId !== orderId),
      ),
  };
}

/** The customer has paid, though the order may not be carried out yet. */
export const isPaid = (status: OrderStatusResponse['orderStatus']) =>
  status === 'MONEY_RESERVED' || status === 'COMPLETE_SUCCESS';

/** Nothing for an order that the service doesn't know any more. One without a status is being completed. */
export const readOrderStatus = (orderId: string): Promise<OrderStatusResponse['orderStatus']> =>
  getOrderStatus(orderId).then(
    ({ orderStatus = 'MONEY_RESERVED' }) => orderStatus,
    (error: unknown) => {
      if (isNotFound(error)) return undefined;
      throw error;
    },
  );
