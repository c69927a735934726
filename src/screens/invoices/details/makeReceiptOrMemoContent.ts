import { getString } from '@/core/texts/getString';
import { describeCreditMemo } from '../model/creditMemoStatus';
import type { MobileTransaction } from '../model/mergeTransactions';
import { makeAmountFact, makeDetailsContent, makeFact } from './makeDetailsContent';

/** A receipt or credit memo for a mobile subscription, opened as an invoice is. It has no page of its own. */
export function makeReceiptOrMemoContent(
  transaction: Exclude<MobileTransaction, { internalType: 'invoice' }>,
) {
  const memo = transaction.internalType === 'creditMemo' ? transaction : undefined;
  const facts = [
    makeFact('status', 'generic_status', memo && describeCreditMemo(memo)),
    makeFact('transactionType', 'generic_type', getString(memo ? 'credit_memo' : 'vipps_receipt')),
    makeAmountFact('originalAmount', 'invoice_original', memo?.originalAmount),
    makeAmountFact('remainingAmount', 'invoice_remaining', memo?.remainingAmount),
  ];
  const text = getString(memo ? 'credit_memo_details_open_credit_memo' : 'vipps_receipt');
  return makeDetailsContent(transaction.invoiceDate, facts, [
    { type: 'linkGroupItem', key: 'open_invoice', props: { text, icon: 'ExternalLinkIcon', disabled: true } },
  ]);
}
