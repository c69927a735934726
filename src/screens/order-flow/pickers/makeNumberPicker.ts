import type { NumberValidation } from '@/api-client/services/mobile-subscription/types';
import type { QueryState } from '@/core/cache/freshness';
import { formatShortPrice } from '@/core/format/numbers';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeLabelledSegmentContent } from '../model/makeLabelledSegmentContent';

type Explanation = readonly [title: TextKey, body: TextKey];

const aboutTransfer: Explanation = [
  'transfer_phone_number_import_message_title',
  'transfer_phone_number_import_message_body',
];
/** For reasons without a text of their own: the second text also says which numbers can be transferred. */
const unavailable: Explanation = [
  'transfer_phone_number_unavailable_subscription_title',
  'transfer_phone_number_import_message_body',
];
const alreadyOwned: Explanation = [
  'transfer_phone_number_import_already_owned_title',
  'transfer_phone_number_import_already_owned_body',
];
const beingTransferred: Explanation = [
  'transfer_phone_number_import_already_being_transferred_title',
  'transfer_phone_number_import_already_being_transferred_body',
];
const refusals: Partial<Record<string, Explanation>> = {
  ALREADY_AN_OWNED_SUBSCRIPTION_FOR_USER: alreadyOwned,
  ALREADY_A_SUBSCRIPTION_FOR_USER: alreadyOwned,
  NUMBER_IS_BEING_IMPORTED: beingTransferred,
  NUMBER_IS_BEING_EXPORTED: beingTransferred,
  ALREADY_BEING_ORDERED: beingTransferred,
  BELONGS_TO_ANOTHER_PERSON: [
    'transfer_phone_number_unavailable_subscription_title',
    'transfer_phone_number_unavailable_subscription_body',
  ],
};

/** Says whether the number that the customer wants to keep can be transferred. */
function makeNumberFeedback(check: NumberValidation | undefined, hasBackedOff: boolean): ContentItem {
  const key = 'number_validation_feedback';
  if (hasBackedOff)
    return makeFeedbackCard(
      getString('generic_too_many_requests_backoff'),
      getString('generic_please_try_again_later'),
      'warning',
      { key },
    );
  const isRefused = check !== undefined && !check.canBeUsed;
  const [title, body] = isRefused ? (refusals[check.status ?? ''] ?? unavailable) : aboutTransfer;
  return makeFeedbackCard(getString(title), getString(body), isRefused ? 'warning' : 'info', {
    key,
    isAnswer: true,
  });
}

const makeAction = (key: string, label: string, onPress: () => void, disabled?: boolean): ContentItem => ({
  type: 'canvasButtonDynamic',
  key,
  props: { type: 'secondary', alignment: 'left', label, disabled, onPress },
});

interface KeptNumber {
  typed: string;
  onType: (text: string) => void;
  isValid: boolean;
  hasBackedOff: boolean;
  check?: NumberValidation;
  /** Where one of the customer's own subscriptions could get the plan. */
  onChangeExisting?: () => void;
}

export function makeKeptNumber(view: KeptNumber): OptionalItem[] {
  const { typed, isValid, hasBackedOff, check, onChangeExisting } = view;
  return [
    {
      type: 'textField',
      key: 'number_import_field',
      props: {
        label: getString('transfer_phone_number_type_number'),
        placeholder: getString('transfer_phone_number_hint'),
        size: 'S',
        value: typed,
        onChangeText: view.onType,
        // Not disabled during a check: with the country code first, the check starts before the last two digits are
        // typed.
        disabled: hasBackedOff,
        keyboardType: 'phone-pad',
        // Filled in without the country code.
        autoComplete: 'tel-national',
        returnKeyType: 'next',
        hint:
          typed && !isValid
            ? { type: 'error', message: getString('transfer_phone_number_invalid_phone') }
            : undefined,
      },
    },
    isValid && makeNumberFeedback(check, hasBackedOff),
    onChangeExisting &&
      makeAction(
        'change_current_subscription',
        getString('transfer_phone_number_screen_select_existing_subscription'),
        onChangeExisting,
      ),
  ];
}

interface NewNumber {
  numbers: string[];
  answer: QueryState;
  selected?: string;
  onSelect: (number: string) => void;
  isReserving: boolean;
  /** The plans are being refetched, and with them the fee for a new number. */
  isFeeChanging: boolean;
  onRefresh: () => void;
}

export function makeNewNumber(view: NewNumber): OptionalItem[] {
  const { numbers, answer, selected, onSelect, isReserving, onRefresh } = view;
  const list = makeChoiceCard(
    'new_numbers',
    'radioButtonItem',
    numbers.map((number) => ({
      key: number,
      description: formatMsisdn(number),
      selected: number === selected,
      disabled: view.isFeeChanging,
      onPress: () => onSelect(number),
    })),
  );
  return [
    ...(numbers.length ? [list] : makeMissingContent(answer, { isBusy: isReserving, spinnerSize: 'large' })),
    !answer.error &&
      makeAction('refresh_numbers', getString('transfer_phone_number_refresh'), onRefresh, isReserving),
  ];
}

interface NumberPicker {
  isNewNumber: boolean;
  onChooseOption: (index: number) => void;
  newNumberFee?: number;
  rows: OptionalItem[];
}

export function makeNumberPicker(view: NumberPicker): ScreenSection[] {
  const { isNewNumber, onChooseOption, newNumberFee, rows } = view;
  const feeNote =
    newNumberFee &&
    getString('select_phone_cost_disclaimer__format', { value: formatShortPrice(newNumberFee) });
  const tip = isNewNumber ? feeNote : getString('transfer_phone_number_import_info');
  return [
    {
      key: 'segment_section',
      data: [
        makeLabelledSegmentContent('phone_option_segments', {
          labels: [
            getString('transfer_phone_number_keep_number'),
            getString('transfer_phone_number_new_number'),
          ],
          selectedIndex: isNewNumber ? 1 : 0,
          onChange: onChooseOption,
        }),
        tip && makeText('text_tip', tip),
      ],
    },
    { key: 'input_content', data: rows },
  ];
}
