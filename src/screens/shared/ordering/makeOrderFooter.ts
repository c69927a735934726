import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';
import { makePayButton } from './makePayButton';

interface OrderFooter {
  /** Rich text; without it nothing has to be accepted. */
  terms?: string;
  /** The terms are still loading and can't be accepted yet. */
  areTermsLoading?: boolean;
  areTermsAccepted: boolean;
  onToggleTerms: () => void;
  openLink: (address: string) => unknown;
  /** Stands between the terms and the button. */
  note?: ContentItem;
  label?: string;
  /** The order is paid in the payment app, whose button takes the place of the usual one. */
  isPaidInPaymentApp?: boolean;
  /** While the order is sent a spinner takes the button's place. */
  isBusy: boolean;
  /** What there is to order isn't known yet, or can't be ordered. */
  isDisabled?: boolean;
  onConfirm: () => void;
}

/** The footer of an order: the terms to accept, and the button that sends it. */
export function makeOrderFooter(footer: OrderFooter): StackItem {
  const { terms, areTermsAccepted, note, isBusy, isPaidInPaymentApp, onConfirm } = footer;
  const isDisabled =
    footer.isDisabled || footer.areTermsLoading || (terms !== undefined && !areTermsAccepted);
  const blocks: (ContentItem | undefined)[] = [
    terms === undefined
      ? undefined
      : {
          type: 'termsAndConditions',
          key: 'terms',
          isLoading: footer.areTermsLoading,
          props: {
            html: terms,
            checked: areTermsAccepted,
            disabled: isBusy,
            onPress: footer.onToggleTerms,
            onHTMLLinkPress: footer.openLink,
          },
        },
    note,
  ];
  if (isBusy) blocks.push(makeSpinner('sending'));
  else if (isPaidInPaymentApp) blocks.push(makePayButton(onConfirm, isDisabled));
  else {
    const label = footer.label ?? getString('generic_confirm');
    blocks.push(makeButton('order_button', { label, disabled: isDisabled, onPress: onConfirm }));
  }
  return makeScreenStack(
    blocks.flatMap((block) => (block ? [{ blocks: [block], slotSeparatorSize: 'M' as const }] : [])),
    'order_footer',
    { canvas: true },
  );
}
