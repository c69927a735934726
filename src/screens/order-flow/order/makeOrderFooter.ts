import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';

interface OrderFooter {
  areTermsAccepted: boolean;
  onToggleTerms: () => void;
  onOpenLink: (link: string) => void;
  needsStepUp: boolean;
  onConfirm: () => void;
}

/** The terms, and the button that orders. */
export const makeOrderFooter = (footer: OrderFooter): StackItem =>
  makeScreenStack(
    [
      {
        slotSeparatorSize: 'M',
        blocks: [
          {
            type: 'termsAndConditions',
            key: 'disclaimer_text',
            props: {
              html: getTerms(),
              checked: footer.areTermsAccepted,
              onPress: footer.onToggleTerms,
              onHTMLLinkPress: footer.onOpenLink,
            },
          },
        ],
      },
      {
        slotSeparatorSize: 'M',
        blocks: footer.needsStepUp
          ? [
              makeFeedbackCard(
                getString('OrderSubscriptionScreen:bankid_required_feedback_card_title'),
                getString('OrderSubscriptionScreen:bankid_required_feedback_card_description'),
                'info',
              ),
            ]
          : [],
      },
      {
        blocks: [
          {
            type: 'button',
            key: 'footer_confirm',
            props: {
              type: 'primary',
              label: getString(
                footer.needsStepUp ? 'bankid_verification_screen_cta_button' : 'generic_confirm_purchase',
              ),
              disabled: !footer.areTermsAccepted,
              onPress: footer.onConfirm,
            },
          },
        ],
      },
    ],
    'footer_stack',
    { canvas: true },
  );
