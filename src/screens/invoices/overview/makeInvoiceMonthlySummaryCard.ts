import { formatKronerAndOre } from '@/core/format/numbers';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { makeExpandableSlot } from '@/screens/shared/cards/makeExpandableSlot';
import type { MergedTransaction } from '../model/mergeTransactions';
import { makeInvoiceCard } from './makeInvoiceCard';

/**
 * What the customer has paid with the month's bills, less what they got back for mobile subscriptions. Receipts alone have
 * no sum.
 */
function sumUp(items: readonly MergedTransaction[]): string | undefined {
  const amounts = items.flatMap((item) => {
    const { internalType } = item;
    // The service may write what the customer gets back with either sign.
    if (internalType === 'creditMemo') return [-Math.abs(item.originalAmount || 0)];
    // A credit note for internet and TV isn't subtracted, since an invoice that it cancels isn't listed either.
    const isCounted =
      (internalType === 'ftvInvoice' && item.userIsPayer !== false) ||
      (internalType === 'invoice' && item.userIsPayer);
    return isCounted ? [item.originalAmount || 0] : [];
  });
  return amounts.length ? formatKronerAndOre(amounts.reduce((total, amount) => total + amount)) : undefined;
}

interface InvoiceMonth {
  title: string;
  onItemPress: (item: MergedTransaction) => void;
  paidItems: readonly MergedTransaction[];
  isExpanded: boolean;
  onToggle: () => void;
}

/** A month's sum, which unfolds into its bills. */
export function makeInvoiceMonthlySummaryCard({
  title,
  onItemPress,
  paidItems,
  isExpanded,
  onToggle,
}: InvoiceMonth): StackItem[] {
  if (!paidItems.length) return [];
  const shown = isExpanded ? paidItems : [];
  return [
    makeScreenStack(
      [
        makeExpandableSlot({
          key: title,
          title,
          tagline: sumUp(paidItems),
          isExpanded,
          onToggle,
        }),
        ...shown.map((item) => {
          const onPress = () => onItemPress(item);
          return {
            onPress,
            accessibilityRole: 'none' as const,
            blocks: [makeInvoiceCard(item, { onPress, canvas: true })],
          };
        }),
      ],
      title,
    ),
  ];
}
