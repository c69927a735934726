import { useRef } from 'react';
import { createNewOrder, deleteOrder, getOrderStatus } from '@/api-client';
import { captureException } from '@/core/captureException';
import { getString } from '@/core/texts/getString';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { NOTHING_SENT } from '@/screens/shared/sendNow';
import { useSend } from '@/screens/shared/useSend';

interface TopUp {
  msisdn: string;
  amount: number;
  isCorporate: boolean;
}

const product = { category: 'prepaid', vippsApiCategory: 'PREPAID_TOPUP' } as const;

/** The payment service puts the order's id in place of "{orderId}", so that must stay as it is. */
const makeReturnLink = ({ amount, isCorporate }: TopUp) =>
  `${deepLinkPrefix}vipps-receiver?orderId={orderId}&corporate=${isCorporate}&price=${amount}` +
  `&category=${product.category}&vippsApiCategory=${product.vippsApiCategory}`;

/** Orders a top-up and hands the customer over to the payment app. */
export function useTopUpPayment(topUp: TopUp) {
  const navigation = useAppNavigation();
  const openLink = useLinkOpener();
  const { isBusy, run } = useSend(['payment-vipps']);
  const lastOrderId = useRef<string>(undefined);
  const { msisdn, amount, isCorporate } = topUp;

  /** The customer may have paid and come back without the link. */
  const isLastOrderPaid = async () => {
    const orderId = lastOrderId.current;
    if (!orderId) return false;
    const { orderStatus } = await getOrderStatus(orderId);
    if (orderStatus === 'MONEY_RESERVED' || orderStatus === 'COMPLETE_SUCCESS') return true;
    // It must not be paid as well.
    if (orderStatus === 'NEW' || orderStatus === 'STARTED') await deleteOrder(orderId);
    lastOrderId.current = undefined;
    return false;
  };

  const pay = () =>
    run({
      send: async () => {
        if (await isLastOrderPaid()) {
          const price = String(amount);
          const orderId = lastOrderId.current ?? '';
          navigation.navigate('VippsReceiverScreen', { ...product, orderId, price, corporate: isCorporate });
          return NOTHING_SENT;
        }
        return createNewOrder({ msisdn, amount, type: 'PREPAID_TOPUP', fallback: makeReturnLink(topUp) });
      },
      onSuccess: async ({ orderId, paymentURL }) => {
        if (paymentURL && (await links.canOpen(paymentURL))) {
          lastOrderId.current = orderId;
          openLink(paymentURL, true, true);
          return;
        }
        deleteOrder(orderId).catch(captureException);
        navigation.navigate('FeedbackScreen', {
          title: getString('generic_error'),
          description: getString(paymentURL ? 'services_vipps_app_not_found' : 'generic_error_message'),
          status: 'warning',
          nextScreen: 'pop',
        });
      },
      onFailure: ({ title, description }) =>
        navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
    });
  return { isBusy, pay };
}
