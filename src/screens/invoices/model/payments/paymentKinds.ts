import type { QueryClient } from '@tanstack/react-query';
import type { ServiceName } from '@/api-client/serviceName';
import type { StartedPayment } from '@/core/preferences/schema';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { AppNavigationProp } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/sendNow';
import { agreementPayments } from './agreementPayments';
import { invoicePayments } from './invoicePayments';
import { orderPayments } from './orderPayments';

/** What a service says of a payment. */
export interface PaymentStatus {
  /** "open": it may still be paid. "paid": what is paid for is on its way. "cancelled": also when its time has run out. */
  state: 'open' | 'paid' | 'done' | 'failed' | 'cancelled';
  /** What the customer is told; nothing while they have to wait. */
  feedback?: FeedbackScreenParams;
}

export const isDecided = (status: PaymentStatus | undefined): boolean =>
  status !== undefined && status.state !== 'open' && status.state !== 'paid';

export interface PaymentKind {
  /** The services whose answers a payment outdates. */
  outdated: readonly ServiceName[];
  /** Nothing where the service doesn't know the payment. */
  read: (payment: StartedPayment, queryClient: QueryClient) => Promise<PaymentStatus | undefined>;
}

/** What the customer pays in the payment app. */
export interface Purchase extends Pick<StartedPayment, 'productId' | 'productName' | 'amount'> {
  kind: 'top-up' | 'add-on' | 'agreement';
  msisdn: string;
  isCorporate: boolean;
}

/** The amount isn't part of it: the customer may choose another one for the next top-up. */
export const namePurchase = (msisdn: string | undefined, productId?: number) =>
  productId === undefined ? `top-up of ${msisdn}` : `${productId} for ${msisdn}`;

export interface AppPaymentKind extends PaymentKind {
  create: (purchase: Purchase) => Promise<{ id?: string; address: string | undefined }>;
  /** Takes back what isn't paid yet. */
  cancel: (payment: StartedPayment) => Promise<unknown>;
  showResult: (navigation: AppNavigationProp, payment: StartedPayment) => void;
  /** No payment could be created. */
  showRefusal: (navigation: AppNavigationProp, purchase: Purchase, refusal: Refusal) => void;
}

export const paymentKinds: Record<Purchase['kind'], AppPaymentKind> & { invoice: PaymentKind } = {
  'top-up': orderPayments,
  'add-on': orderPayments,
  agreement: agreementPayments,
  invoice: invoicePayments,
};
