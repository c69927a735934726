import type { QueryClient } from '@tanstack/react-query';
import type { ServiceName } from '@/api-client/serviceName';
import { removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import type { StartedPayment } from '@/core/preferences/schema';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { invoicePayments } from '@/screens/invoices/model/invoicePayments';
import type { ChangedThing } from '@/screens/shared/changing/ChangedThing';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { agreementPayments } from './agreementPayments';
import { makeOrderPayments } from './orderPayments';

type StateAtService =
  /** It may still be paid. */
  | 'open'
  /** The customer has paid, and waits for what they have paid for. */
  | 'pending'
  /** They have got it. */
  | 'done'
  /** They can't get it. */
  | 'failed'
  /** Also when the time to pay has run out. */
  | 'cancelled'
  /** The service has forgotten it, or another payment has replaced it. */
  | 'gone';

/** What a service says of a payment. */
export interface PaymentStatus {
  state: StateAtService;
  /** What the customer is told; nothing while they have to wait. */
  feedback?: FeedbackScreenParams;
  /** What the service calls an agreement, for analytics. */
  agreement?: { id: string; name: string };
}

export type FinalStatus = PaymentStatus & { state: 'done' | 'failed' | 'cancelled' };

export const isFinal = (status: PaymentStatus | undefined): status is FinalStatus =>
  status !== undefined && ['done', 'failed', 'cancelled'].includes(status.state);

/** What can be paid for, and how the app learns what becomes of such a payment. */
export interface PaymentKind {
  /** The services whose answers change with such a payment. */
  invalidates: readonly ServiceName[];
  /** Of the sale in analytics; missing where the payment is none. */
  category?: string;
  /**
   * The money may take days, as nothing is booked on weekends and holidays. Once paid, such a payment is remembered for a
   * week in place of an hour.
   */
  takesDays?: true;
  read: (payment: PaymentFacts, queryClient: QueryClient, signal?: AbortSignal) => Promise<PaymentStatus>;
  /** Opens the page that tells what has become of the payment. */
  showResult?: (navigation: AppNavigationProp, payment: PaymentFacts) => void;
}

/** What is paid in the payment app. */
export interface AppPaymentKind extends PaymentKind {
  category: string;
  /** The service finds the payment by number and product, also one that was started on another device. */
  isFoundWithoutId?: true;
  /** The page with the result also waits for the payment, so it opens as soon as the customer is back. */
  isResultAwaited?: true;
  /** For what other pages change as well; without it, only pages that pay for the same purchase wait for each other. */
  nameChange?: (purchase: Purchase) => ChangedThing;
  create: (purchase: Purchase) => Promise<{ id?: string; address: string | undefined }>;
  /** Whether a failed read says that there is no such payment. */
  isMissing: (error: unknown) => boolean;
  /** Takes back what isn't paid yet. */
  cancel: (payment: PaymentFacts) => Promise<unknown>;
  showResult: (navigation: AppNavigationProp, payment: PaymentFacts) => void;
  /** Tells why no payment could be created. */
  showRefusal: (navigation: AppNavigationProp, purchase: Purchase, refusal: Refusal) => void;
}

export const paymentKinds = {
  'top-up': makeOrderPayments('top-up'),
  'add-on': makeOrderPayments('add-on'),
  agreement: agreementPayments,
  invoice: invoicePayments,
};

type KindName = keyof typeof paymentKinds;

/** A remembered payment, of a kind that this version of the app knows. */
export interface Payment extends StartedPayment {
  kind: KindName;
}

export type PaymentFacts = Omit<Payment, 'purchase' | 'startedAt' | 'progress' | 'isShown'>;

/** What the customer pays in the payment app. */
export interface Purchase extends Pick<StartedPayment, 'productId' | 'productName' | 'amount'> {
  kind: Exclude<KindName, 'invoice'>;
  msisdn: string;
  isCorporate: boolean;
}

/** The amount isn't part of it: the customer may choose another one for the next top-up. */
export function namePurchase({
  kind,
  msisdn,
  productId,
}: Pick<PaymentFacts, 'kind' | 'msisdn' | 'productId'>) {
  const number = removePrefixesIfNeeded(msisdn ?? '');
  return productId === undefined ? `${kind} of ${number}` : `${productId} for ${number}`;
}
