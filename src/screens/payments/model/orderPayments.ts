import { createNewOrder, deleteOrder, getOrderStatus } from '@/api-client';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { isNotFound } from '@/screens/shared/reading/failureOf';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { describeOrderStatus } from './describeOrderStatus';
import { type OrderKind, orderTypes } from './orderTypes';
import type { AppPaymentKind, PaymentFacts, Purchase } from './paymentKinds';

/** A payment of what is ordered in the payment app. */
export function makeOrderPayments(kind: OrderKind): AppPaymentKind {
  const { type, category, makeOrder } = orderTypes[kind];

  /** What the page with the result has to know. */
  const describe = ({ amount, isCorporate }: Purchase | PaymentFacts) => ({
    corporate: isCorporate === true,
    price: String(amount),
    category,
    vippsApiCategory: type,
  });

  /** The payment service puts the order's id in place of "{orderId}", so that must stay as it is. */
  const makeReturnLink = (purchase: Purchase) => {
    const { corporate, price } = describe(purchase);
    return (
      `${deepLinkPrefix}vipps-receiver?orderId={orderId}&corporate=${corporate}&price=${price}` +
      `&category=${category}&vippsApiCategory=${type}`
    );
  };

  return {
    category,
    invalidates: ['invoices', ...invalidatedByAddOnChange],
    create: async (purchase) => {
      const { orderId, paymentURL } = await createNewOrder(makeOrder(purchase, makeReturnLink(purchase)));
      return { id: orderId, address: paymentURL };
    },
    read: async ({ id, amount }, _, signal) =>
      describeOrderStatus(await getOrderStatus(id, undefined, signal), { kind, amount }),
    isMissing: isNotFound,
    cancel: ({ id }) => deleteOrder(id),
    showResult: (navigation, payment) =>
      navigation.navigate('VippsReceiverScreen', { ...describe(payment), orderId: payment.id }),
    showRefusal: (navigation, _, { title, description }) =>
      navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
  };
}
