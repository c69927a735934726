import { createNewOrder, deleteOrder } from '@/api-client';
import type {
  OrderStatusResponse,
  PrepaidTopupOrderRequest,
  PrivatePayProductsOrderRequest,
} from '@/api-client/services/payment-vipps/types';
import { captureException } from '@/core/captureException';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { NOTHING_SENT } from './sendNow';
import { useOpenPaymentApp } from './useOpenPaymentApp';
import { useReturnToApp } from './useReturnToApp';
import { useSend } from './useSend';
import { readOrderStatus, type StartedPayment, useStartedPayment } from './useStartedPayment';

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

/** The customer has paid, though the order may not be carried out yet. */
const isPaid = (status: OrderStatusResponse['orderStatus']) =>
  status === 'MONEY_RESERVED' || status === 'COMPLETE_SUCCESS';

/** Orders what is paid in the payment app, and hands the customer over to it. */
export function usePaymentAppOrder(wanted: PaymentAppOrder) {
  const navigation = useAppNavigation();
  const openPaymentApp = useOpenPaymentApp();
  const { order, category, price, isCorporate } = wanted;
  // The amount of a top-up may differ the next time.
  const { type, msisdn } = order;
  const purchase = JSON.stringify([type, msisdn, 'products' in order && order.products]);
  const { isBusy, run } = useSend(['payment-vipps'], purchase);
  const startedPayment = useStartedPayment();

  const showResult = ({ orderId, price: paid }: StartedPayment) =>
    navigation.navigate('VippsReceiverScreen', {
      orderId,
      vippsApiCategory: type,
      price: String(paid),
      corporate: isCorporate,
      category,
    });
  /** Who comes back without the link may have paid all the same. */
  useReturnToApp(() => {
    const started = startedPayment.find(purchase);
    if (!started) return;
    readOrderStatus(started.orderId).then((status) => {
      // The link may have come meanwhile.
      if (isPaid(status) && navigation.isFocused()) showResult(started);
    }, captureException);
  });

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
          if (status === 'NEW' || status === 'STARTED') await deleteOrder(last.orderId);
          startedPayment.end(last.orderId);
        }
        return createNewOrder({ ...order, fallback: makeReturnLink(wanted) });
      },
      onSuccess: async ({ orderId, paymentURL }) => {
        startedPayment.start({ orderId, purchase, price });
        if (await openPaymentApp(paymentURL)) return;
        startedPayment.end(orderId);
        deleteOrder(orderId).catch(captureException);
      },
      onFailure: ({ title, description }) =>
        navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
    });
  return { isBusy, pay };
}
