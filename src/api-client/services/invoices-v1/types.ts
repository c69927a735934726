import type { CreditMemoStatus, InvoiceInvoiceType, InvoiceStatus } from '../../value-sets';

/** All that concerns the customer's payments for mobile subscriptions. */
export type MobileTransactions = {
  invoices: MobileInvoice[];
  creditMemos: MobileCreditMemo[];
  vippsReceipts: VippsReceipt[];
};

export type MobileInvoice = {
  invoiceId: string;
  invoiceType?: InvoiceInvoiceType;
  status?: InvoiceStatus;
  invoiceDate?: Date;
  dueDate?: Date;
  /** The due date after a postponement. */
  newDueDate?: Date;
  paidDate?: Date;
  originalAmount?: number;
  remainingAmount?: number;
  /** The reference that a payment is made with. */
  kid?: string;
  /** Not true when the employer pays. */
  userIsPayer?: boolean;
  canBeDeferred?: boolean;
};

export type MobileCreditMemo = {
  invoiceId: string;
  status: CreditMemoStatus;
  invoiceDate?: Date;
  closedDate?: Date;
  originalAmount?: number;
  remainingAmount?: number;
};

export type VippsReceipt = { invoiceId: string; invoiceDate?: Date; amount: number };

/** What a postponement costs, and until when it lasts. */
export type MobileInvoiceDeferral = { adminFee: number; newDueDate: Date };

export type InvoiceLink = { url: string };
