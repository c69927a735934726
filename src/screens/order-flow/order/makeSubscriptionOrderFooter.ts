import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';

type OrderFooter = Pick<
  Parameters<typeof makeOrderFooter>[0],
  'areTermsAccepted' | 'onToggleTerms' | 'openLink' | 'isDisabled' | 'onConfirm'
> & { needsStepUp: boolean };

/** The footer of a subscription order. Some orders need a login with BankID first. */
export const makeSubscriptionOrderFooter = ({ needsStepUp, ...footer }: OrderFooter) =>
  makeOrderFooter({
    ...footer,
    terms: getTerms(),
    note: needsStepUp
      ? makeFeedbackCard(
          getString('OrderSubscriptionScreen:bankid_required_feedback_card_title'),
          getString('OrderSubscriptionScreen:bankid_required_feedback_card_description'),
          'info',
        )
      : undefined,
    label: getString(needsStepUp ? 'bankid_verification_screen_cta_button' : 'generic_confirm_purchase'),
    isBusy: false,
  });
