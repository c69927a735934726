/** The payment of one invoice. */
export type NewPayment = {
  /** "NOK 249.50": always two decimals after a point. */
  amount: string;
  /** The invoice's payment reference. */
  kid: string;
  paymentDescription: string;
  /** Where the payment page returns to. */
  successRedirect: string;
  cancelRedirect: string;
};

export type StartPaymentResponse = {
  transactionId: string;
  /** The address of the page on which the customer pays. */
  paymentPage?: string;
};

export type InvoicePayment = {
  startTime?: Date;
  /** Mostly a status that invoices have too, such as "IN_PROGRESS" or "CLOSED". */
  status: string;
};
