import type { OrderStatusResponseOrderStatus } from '../../value-sets';

type PaymentAppOrder = {
  /** Digits only, without "tel:". */
  msisdn: string;
  /** The link back to the app. The service puts the order's id in place of "{orderId}". */
  fallback: string;
};

export type PrepaidTopupOrderRequest = PaymentAppOrder & {
  type: 'PREPAID_TOPUP';
  /** In kroner. */
  amount: number;
};

/** A product that the customer pays for on a subscription that somebody else pays. */
export type PrivatePayProductsOrderRequest = PaymentAppOrder & {
  type: 'PRIVATE_PAY_PRODUCTS';
  products: { productId: number }[];
};

export type PaymentOrderRequest = PrepaidTopupOrderRequest | PrivatePayProductsOrderRequest;

/** `paymentURL` opens the payment app. */
export type NewPaymentOrder = { orderId: string; paymentURL?: string };

export type OrderStatusResponse = {
  orderStatus?: OrderStatusResponseOrderStatus;
  /** Either one tells that the payment failed, whatever the status. */
  errorCode?: string | number;
  errorMessage?: string;
};
