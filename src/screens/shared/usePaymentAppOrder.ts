import { useRef } from 'react';
import { createNewOrder, deleteOrder, getOrderStatus } from '@/api-client';
import type {
  PrepaidTopupOrderRequest,
  PrivatePayProductsOrderRequest,
} from '@/api-client/services/payment-vipps/types';
import { captureException } from '@/core/captureException';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { NOTHING_SENT } from './sendNow';
import { useOpenPaymentApp } from './useOpenPaymentApp';
import { useSend } from './useSend';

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
  const { isBusy, run } = useSend(['payment-vipps']);
  const lastOrderId = useRef<string>(undefined);
  const { order, category, price, isCorporate } = wanted;

  /** The customer may have paid and come back without the link. */
  const isLastOrderPaid = async () => {
    const orderId = lastOrderId.current;
    if (!orderId) return false;
    const { orderStatus } = await getOrderStatus(orderId);
    if (orderStatus === 'MONEY_RESERVED' || orderStatus === 'COMPLETE_SUCCESS') return true;
    // Cancels the unpaid order, so that the customer can't pay both.
    if (orderStatus === 'NEW' || orderStatus === 'STARTED') await deleteOrder(orderId);
    lastOrderId.current = undefined;
    return false;
  };

  const pay = () =>
    run({
      send: async () => {
        if (await isLastOrderPaid()) {
          navigation.navigate('VippsReceiverScreen', {
            orderId: lastOrderId.current ?? '',
            vippsApiCategory: order.type,
            price: String(price),
            corporate: isCorporate,
            category,
          });
          return NOTHING_SENT;
        }
        return createNewOrder({ ...order, fallback: makeReturnLink(wanted) });
      },
      onSuccess: async ({ orderId, paymentURL }) => {
        if (await openPaymentApp(paymentURL)) lastOrderId.current = orderId;
        else deleteOrder(orderId).catch(captureException);
      },
      onFailure: ({ title, description }) =>
        navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
    });
  return { isBusy, pay };
}
