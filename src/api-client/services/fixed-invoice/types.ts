import type {
  GetTransactionsTransactionTypesItem,
  TransactionDeferrable,
  TransactionStatus,
} from '../../value-sets';

/** An invoice for internet or TV. */
export type FixedInvoice = {
  status?: TransactionStatus;
  /** Only "MAYBE" can be postponed. */
  deferrable?: TransactionDeferrable;
  /** Not true when the employer pays. */
  userIsPayer?: boolean;
  pdfAvailable?: boolean;
  invoiceDate?: Date;
  dueDate?: Date;
  /** The due date after a postponement. */
  newDueDate?: Date;
  paidDate?: Date;
  originalAmount?: number;
  remainingAmount?: number;
};

/** An invoice or credit note in the customer's list. */
export type FixedTransaction = FixedInvoice & {
  invoiceId: number;
  transactionType: GetTransactionsTransactionTypesItem;
  invoiceType?: string;
};

export type FixedTransactionFilter = { transactionTypes?: GetTransactionsTransactionTypesItem[] };

/** What a postponement costs, and until when it lasts. */
export type FixedInvoiceDeferral = { adminFee: number; newDueDate: Date };
