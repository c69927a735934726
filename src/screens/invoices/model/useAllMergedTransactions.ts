import { useGetAllTransactionsForACustomer, useGetTransactions } from '@/api-client';
import { repeatListNames } from '@/api-client/request/repeatListNames';
import type { FixedTransactionFilter } from '@/api-client/services/fixed-invoice/types';
import {
  fromFixedTransactions,
  fromMobileTransactions,
  groupByMonth,
  type TransactionMonths,
} from './mergeTransactions';

export const allFixedTransactions: FixedTransactionFilter = { transactionTypes: ['INVOICE', 'CREDIT_NOTE'] };
const none: TransactionMonths = new Map();

/** All bills by month. While one of the two services has not answered, there are none rather than half of them. */
export function useAllMergedTransactions(disabled?: boolean) {
  const enabled = disabled !== true;
  const mobile = useGetAllTransactionsForACustomer({ query: { enabled, select: fromMobileTransactions } });
  const fixed = useGetTransactions(allFixedTransactions, {
    query: { enabled, select: fromFixedTransactions },
    request: repeatListNames,
  });
  // Taken out one by one, since the query results themselves are new each time.
  const { data: mobileBills, refetch: refetchMobile } = mobile;
  const { data: fixedBills, refetch: refetchFixed } = fixed;
  const data = mobileBills && fixedBills ? groupByMonth([...mobileBills, ...fixedBills]) : none;
  return {
    data,
    answers: [mobile, fixed],
    refetch: () => {
      void refetchMobile();
      void refetchFixed();
    },
  };
}
