import { createNewOrder, deleteOrder } from '@/api-client';
import type {
  PrepaidTopupOrderRequest,
  PrivatePayProductsOrderRequest,
} from '@/api-client/services/payment-vipps/types';
import { captureException } from '@/core/captureException';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { ask, NOTHING_SENT } from './sendNow';
import { useOpenPaymentApp } from './useOpenPaymentApp';
import { usePaidOrder } from './usePaidOrder';
import { useSend } from './useSend';
import { isPaid, namePurchase, readOrderStatus, useStartedPayment } from './useStartedPayment';

interface PaymentAppOrder {
  order: Omit<PrepaidTopupOrderRequest, 'fallback'> | Omit<PrivatePayProductsOrderRequest, 'fallback'>;
  /** For analytics, and for what the customer is told afterwards. */
  category: 'prepaid' | 'Addon';
  /** In kroner. */
  price: number;
  isCorporate: boolean;
}

/** The payment service puts the order's id in place of "{orderId}", so that must stay as it is. */
const makeReturnLink = ({ order, category, price, isCorporate }: PaymentAppOrder) =>
  `${deepLinkPrefix}vipps-receiver?orderId={orderId}&corporate=${isCorporate}&price=${price}` +
  `&category=${category}&vippsApiCategory=${order.type}`;

/** Orders what is paid in the payment app, and hands the customer over to it. */
export function usePaymentAppOrder(wanted: PaymentAppOrder) {
  const navigation = useAppNavigation();
  const openPaymentApp = useOpenPaymentApp();
  const { order, category, price, isCorporate } = wanted;
  const purchase = namePurchase(order.type, order.msisdn, 'products' in order ? order.products : undefined);
  const { isBusy, run } = useSend(purchase, ['payment-vipps']);
  const startedPayment = useStartedPayment();
  const { showResult } = usePaidOrder(purchase);
  const result = { vippsApiCategory: order.type, price: String(price), corporate: isCorporate, category };

  const pay = () =>
    run({
      send: async () => {
        const last = startedPayment.find(purchase);
        if (last) {
          const status = await readOrderStatus(last.orderId);
          if (isPaid(status)) {
            showResult(last);
            return NOTHING_SENT;
          }
          // Cancels the unpaid order, so that the customer can't pay both.
          if (status === 'NEW' || status === 'STARTED') await ask(deleteOrder(last.orderId));
          startedPayment.end(last.orderId);
        }
        return ask(createNewOrder({ ...order, fallback: makeReturnLink(wanted) }));
      },
      onSuccess: async ({ orderId, paymentURL }) => {
        startedPayment.start({ orderId, purchase, result });
        if (await openPaymentApp(paymentURL)) return;
        startedPayment.end(orderId);
        deleteOrder(orderId).catch(captureException);
      },
      onFailure: ({ title, description }) =>
        navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
    });
  return { isBusy, pay };
}
