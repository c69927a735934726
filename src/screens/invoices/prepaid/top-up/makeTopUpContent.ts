import { formatKronerAndOre, toFixedLocalized } from '@/core/format/numbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { makePriceRow } from '@/screens/shared/ordering/makePriceRow';
import { getMaxAdditionalAmount, type TopUpLimits } from './checkAmount';

interface TopUp extends TopUpLimits {
  defaultAddvalues: readonly string[];
  /** The index of a preset amount; one more is the amount that the customer types. */
  selected: number;
  onSelect: (index: number) => void;
  /** Missing until the customer types. */
  customText: string | undefined;
  onType: (text: string) => void;
  /** Missing while no valid amount is chosen. */
  amount: number | undefined;
}

const writeLimit = (amount: number) => toFixedLocalized(amount, 2, !Number.isInteger(amount));

/** Lets the customer choose how much to add to the balance, and shows what that makes. */
export function makeTopUpContent(topUp: TopUp) {
  const { initialBalance, minAdditionalAmount, defaultAddvalues, selected, onSelect } = topUp;
  const { customText, onType, amount } = topUp;
  const customChoice = defaultAddvalues.length;
  const largest = getMaxAdditionalAmount(topUp);
  const limits = { x: writeLimit(minAdditionalAmount), y: writeLimit(largest) };
  const refusal = getString('prepaid_choose_amount_custom_hint__format', limits);
  const field: ContentItem = {
    type: 'textField',
    key: 'custom_amount',
    props: {
      autoComplete: 'off',
      keyboardType: 'numeric',
      size: 'S',
      label: getString('prepaid_choose_amount_custom_label'),
      placeholder: getString('prepaid_choose_amount_custom_placeholder__format', limits),
      value: customText ?? '',
      onChangeText: onType,
      hint:
        customText !== undefined && amount === undefined ? { type: 'error', message: refusal } : undefined,
    },
  };
  const sums: ContentItem[] =
    amount === undefined
      ? []
      : [
          makePriceRow('top_up_amount', getString('prepaid_top_up_amount'), formatKronerAndOre(amount)),
          {
            type: 'listStrongTextLeftRight',
            key: 'final_amount',
            props: {
              textLeft: getString('generic_new_balance'),
              textRight: formatKronerAndOre(initialBalance + amount),
              divider: true,
            },
          },
        ];
  const makeChoices = (): OptionalItem[] => {
    if (largest < minAdditionalAmount)
      return [makeFeedbackCard(getString('prepaid_top_up_balance_full'), '', 'info')];
    return [
      makeChoiceCard(
        'choose_amount_stack',
        'radioButtonItem',
        [...defaultAddvalues, getString('prepaid_choose_amount_custom')].map((description, index) => ({
          key: `${index}_${description}`,
          description,
          selected: index === selected,
          onPress: () => onSelect(index),
        })),
      ),
      selected === customChoice ? field : amount === undefined && makeFeedbackCard(refusal, '', 'warning'),
    ];
  };
  return makeScreenContent([
    { key: 'choose_amount', title: getString('prepaid_top_up_choose_amount'), data: makeChoices() },
    {
      key: 'balance',
      title: getString('generic_balance'),
      data: [
        makePriceRow(
          'current_balance',
          getString('prepaid_balance_current'),
          formatKronerAndOre(initialBalance),
        ),
        ...sums,
      ],
    },
  ]);
}
