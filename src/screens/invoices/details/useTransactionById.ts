import { useGetAllTransactionsForACustomer } from '@/api-client';
import { findTransaction } from '../model/mergeTransactions';

/** An invoice, receipt or credit memo for a mobile subscription. */
export const useTransactionById = (invoiceId?: string) =>
  useGetAllTransactionsForACustomer({
    query: {
      enabled: Boolean(invoiceId),
      select: (transactions) => findTransaction(transactions, invoiceId),
    },
  });
