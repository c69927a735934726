import { formatPrice } from '@/core/format/numbers';
import type { StackItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { MergedTransaction } from '../model/mergeTransactions';
import { type FormatDate, makeInvoiceCard } from './makeInvoiceCard';

/** What the customer has paid, or got back, with the month's bills. */
const sumUp = (items: readonly MergedTransaction[]) =>
  items.reduce((sum, item) => {
    const { internalType } = item;
    const isCounted =
      internalType === 'creditMemo' ||
      internalType === 'ftvInvoice' ||
      (internalType === 'invoice' && item.userIsPayer);
    return isCounted ? sum + (item.originalAmount || 0) : sum;
  }, 0);

/** A month's sum, which unfolds into its bills. */
export function makeInvoiceMonthlySummaryCard(
  title: string,
  onItemPress: (item: MergedTransaction) => void,
  paidItems: readonly MergedTransaction[],
  isExpanded: boolean,
  onToggle: () => void,
  formatDate: FormatDate,
): StackItem[] {
  if (!paidItems.length) return [];
  const shown = isExpanded ? paidItems : [];
  return [
    makeScreenStack(
      [
        {
          onPress: onToggle,
          accessibilityState: { expanded: isExpanded },
          blocks: [
            {
              type: 'titleTagline',
              key: title,
              props: {
                title,
                tagline: formatPrice(sumUp(paidItems), false, true),
                isInteractive: true,
                interactiveIcon: isExpanded ? 'ChevronUpIcon' : 'ChevronDownIcon',
              },
            },
          ],
        },
        ...shown.map((item) => {
          const onPress = () => onItemPress(item);
          return {
            onPress,
            accessibilityRole: 'none' as const,
            blocks: [makeInvoiceCard(item, false, onPress, true, formatDate)],
          };
        }),
      ],
      title,
    ),
  ];
}
