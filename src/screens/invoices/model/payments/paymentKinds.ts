import type { QueryClient } from '@tanstack/react-query';
import type { ServiceName } from '@/api-client/serviceName';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import type { StartedPayment } from '@/core/preferences/schema';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { AppNavigationProp } from '@/framework/navigation/types';
import type { Refusal } from '@/screens/shared/sendNow';
import { agreementPayments } from './agreementPayments';
import { invoicePayments } from './invoicePayments';
import { orderPayments } from './orderPayments';

/** What a service says of a payment. */
export interface PaymentStatus {
  /**
   * "open": it may still be paid. "paid": what is paid for is on its way. "cancelled": also when its time has run out.
   * "unknown": it is gone, or has given way to another one.
   */
  state: 'open' | 'paid' | 'done' | 'failed' | 'cancelled' | 'unknown';
  /** What the customer is told; nothing while they have to wait. */
  feedback?: FeedbackScreenParams;
  /** What the service calls an agreement, for analytics. */
  agreement?: { id: string; name: string };
}

export const isDecided = (status: PaymentStatus | undefined): boolean =>
  status !== undefined && ['done', 'failed', 'cancelled'].includes(status.state);

export type PaymentFacts = Omit<StartedPayment, 'purchase' | 'startedAt' | 'progress'>;

export interface PaymentKind {
  /** The services whose answers a payment outdates. */
  outdated: readonly ServiceName[];
  read: (payment: PaymentFacts, queryClient: QueryClient) => Promise<PaymentStatus>;
}

/** What the customer pays in the payment app. */
export interface Purchase extends Pick<StartedPayment, 'productId' | 'productName' | 'amount'> {
  kind: 'top-up' | 'add-on' | 'agreement';
  msisdn: string;
  isCorporate: boolean;
}

/** The amount isn't part of it: the customer may choose another one for the next top-up. */
export function namePurchase(msisdn = '', productId?: number): string {
  const number = removePrefixesIfNeeded(msisdn);
  return productId === undefined ? `top-up of ${number}` : `${productId} for ${number}`;
}

export interface AppPaymentKind extends PaymentKind {
  create: (purchase: Purchase) => Promise<{ id?: string; address: string | undefined }>;
  /** Whether a failed read says that there is no such payment. */
  isMissing: (error: unknown) => boolean;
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
