import { createNewOrder, deleteOrder, getOrderStatus } from '@/api-client';
import { deepLinkPrefix } from '@/framework/navigation/urls';
import { addOnServices } from '@/screens/add-on-services/model/addOnServices';
import { isNotFound } from '@/screens/shared/failureOf';
import { describeOrderStatus } from './describeOrderStatus';
import type { AppPaymentKind, PaymentFacts, Purchase } from './paymentKinds';

/** What the page with the result has to know. */
const describe = ({ kind, amount, isCorporate }: Purchase | PaymentFacts) => ({
  corporate: isCorporate === true,
  price: String(amount),
  ...(kind === 'top-up'
    ? { category: 'prepaid', vippsApiCategory: 'PREPAID_TOPUP' }
    : { category: 'Addon', vippsApiCategory: 'PRIVATE_PAY_PRODUCTS' }),
});

/** The payment service puts the order's id in place of "{orderId}", so that must stay as it is. */
function makeReturnLink(purchase: Purchase) {
  const { corporate, price, category, vippsApiCategory } = describe(purchase);
  return (
    `${deepLinkPrefix}vipps-receiver?orderId={orderId}&corporate=${corporate}&price=${price}` +
    `&category=${category}&vippsApiCategory=${vippsApiCategory}`
  );
}

/** Top-ups, and add-ons that are paid once. */
export const orderPayments: AppPaymentKind = {
  outdated: ['invoices', ...addOnServices],
  create: async (purchase) => {
    const { msisdn, amount, productId = 0 } = purchase;
    const fallback = makeReturnLink(purchase);
    const { orderId, paymentURL } = await createNewOrder(
      purchase.kind === 'top-up'
        ? { type: 'PREPAID_TOPUP', msisdn, amount, fallback }
        : { type: 'PRIVATE_PAY_PRODUCTS', msisdn, products: [{ productId }], fallback },
    );
    return { id: orderId, address: paymentURL };
  },
  read: async (payment) => describeOrderStatus(await getOrderStatus(payment.id), payment),
  isMissing: isNotFound,
  cancel: ({ id }) => deleteOrder(id),
  showResult: (navigation, payment) =>
    navigation.navigate('VippsReceiverScreen', { ...describe(payment), orderId: payment.id }),
  showRefusal: (navigation, _, { title, description }) =>
    navigation.navigate('FeedbackScreen', { title, description, status: 'critical', nextScreen: 'pop' }),
};
