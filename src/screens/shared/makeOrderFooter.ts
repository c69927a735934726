import { getString } from '@/core/texts/getString';
import type { ContentItem, StackItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';

interface OrderFooter {
  /** Rich text; without it nothing has to be accepted. */
  terms?: string;
  areTermsAccepted: boolean;
  onToggleTerms: () => void;
  openLink: (address: string) => unknown;
  /** Stands between the terms and the button. */
  note?: ContentItem;
  label?: string;
  /** While the order is sent a spinner takes the button's place. */
  isBusy: boolean;
  /** What there is to order isn't known yet, or can't be ordered. */
  isDisabled?: boolean;
  onConfirm: () => void;
}

/** The end of an order: the terms to tick, and the button that sends it. */
export function makeOrderFooter(footer: OrderFooter): StackItem {
  const { terms, areTermsAccepted, note, isBusy, isDisabled = false } = footer;
  const blocks: (ContentItem | undefined)[] = [
    terms === undefined
      ? undefined
      : {
          type: 'termsAndConditions',
          key: 'terms',
          props: {
            html: terms,
            checked: areTermsAccepted,
            disabled: isBusy,
            onPress: footer.onToggleTerms,
            onHTMLLinkPress: footer.openLink,
          },
        },
    note,
    isBusy
      ? { type: 'activityIndicator', key: 'sending', props: { size: 'small' } }
      : {
          type: 'button',
          key: 'order_button',
          props: {
            type: 'primary',
            label: footer.label ?? getString('generic_confirm'),
            disabled: isDisabled || (terms !== undefined && !areTermsAccepted),
            onPress: footer.onConfirm,
          },
        },
  ];
  return makeScreenStack(
    blocks.flatMap((block) => (block ? [{ blocks: [block], slotSeparatorSize: 'M' as const }] : [])),
    'order_footer',
    { canvas: true },
  );
}
