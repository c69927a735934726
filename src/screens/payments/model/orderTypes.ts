import type { PaymentOrderRequest } from '@/api-client/services/payment-vipps/types';
import type { TextKey } from '@/core/texts/getString';
import type { OrderAnalytics } from '@/framework/navigation/feedbackParams';
import type { Purchase } from './paymentKinds';

interface OrderType {
  /** What the service calls it. */
  type: PaymentOrderRequest['type'];
  /** What analytics call it. */
  category: string;
  /** The title of the page with the result. */
  title: TextKey;
  /** For a customer who has paid what can't be delivered. */
  undelivered: TextKey;
  /** For sales that analytics also count as orders. */
  orderCategory?: OrderAnalytics['order_category'];
  makeOrder: (purchase: Purchase, fallback: string) => PaymentOrderRequest;
}

const types = {
  'top-up': {
    type: 'PREPAID_TOPUP',
    category: 'prepaid',
    title: 'prepaid_top_up_title',
    undelivered: 'vipps_payment_error_complete_failed_prepaid',
    orderCategory: 'prepaid',
    makeOrder: ({ msisdn, amount }, fallback) => ({ type: 'PREPAID_TOPUP', msisdn, amount, fallback }),
  },
  'add-on': {
    type: 'PRIVATE_PAY_PRODUCTS',
    category: 'Addon',
    title: 'private_pay_data_title',
    undelivered: 'vipps_payment_error_complete_failed_data',
    makeOrder: ({ msisdn, productId = 0 }, fallback) => ({
      type: 'PRIVATE_PAY_PRODUCTS',
      msisdn,
      products: [{ productId }],
      fallback,
    }),
  },
} satisfies Record<string, OrderType>;

export type OrderKind = keyof typeof types;

/** What can be ordered in the payment app, by kind of payment. */
export const orderTypes: Record<OrderKind, OrderType> = types;

/** The link back from the payment app names the service's type. */
export const findOrderKind = (type: string | undefined): OrderKind =>
  (Object.keys(orderTypes) as OrderKind[]).find((kind) => orderTypes[kind].type === type) ?? 'top-up';
