import { useState } from 'react';
import { formatDate, hasEnd } from '@/core/dates';
import { formatMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useOnPhoneNumberPicked } from '@/screens/shop/model/pickerDelegates';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { listLosses, useDowngradeInfoFromVarpo } from '../plans/downgradeInfo';
import {
  type SelectableSubscription,
  useSelectSubscriptionDataSource,
} from './useSelectSubscriptionDataSource';

const keyOf = ({ msisdn, subscriptionProductId }: SelectableSubscription) =>
  `subscription_${msisdn}_${subscriptionProductId}`;
const infoOf = ({ msisdn, subscriptionName }: SelectableSubscription) => [
  formatMsisdn(msisdn),
  subscriptionName,
];

function makeQuarantineTag(subscription: SelectableSubscription): OptionalItem {
  const { isQuarantined, expiryDate } = subscription.quarantineInfo ?? {};
  if (!isQuarantined || !hasEnd(expiryDate)) return undefined;
  const date = formatDate(expiryDate, { format: { day: '2-digit', month: 'long' } });
  return {
    type: 'statusTag',
    key: `${keyOf(subscription)}_statustag`,
    props: {
      label: getString('change_subscription_not_possible_quarantine_short__format', { date }),
      status: 'info',
      showIcon: true,
      size: 'S',
    },
  };
}

const makeOthers = (subscriptions: SelectableSubscription[]) =>
  makeScreenStack(
    subscriptions.map((subscription) => ({
      blocks: [
        {
          type: 'descriptionInfoText',
          key: keyOf(subscription),
          props: { description: subscription.customerName, info: infoOf(subscription) },
        },
        makeQuarantineTag(subscription),
      ],
    })),
    'nonSelectableSubscriptions',
  );

/** Lets the customer choose which of their subscriptions gets the plan that is being ordered. */
export function FFSelectSubscriptionScreen({
  params: { productId, productName = '' },
  navigation,
}: ScreenProps<'FFSelectSubscriptionScreen'>) {
  const { cart } = useShoppingCartState();
  const { changeable, others, isPending, error, refetch } = useSelectSubscriptionDataSource(productId);
  const { notes, areNotesAwaited } = useDowngradeInfoFromVarpo();
  const onPhoneNumberPicked = useOnPhoneNumberPicked();
  const [chosenMsisdn, setChosenMsisdn] = useState<string>();
  // Only to begin with: a list that is read again must not choose another number.
  if (!isPending && !chosenMsisdn && changeable[0]) setChosenMsisdn(changeable[0].msisdn);
  const selected = changeable.find(({ msisdn }) => msisdn === chosenMsisdn);
  const isInCart = cart.some(
    ({ status, msisdn }) => status === 'complete' && isSameNumber(msisdn, selected?.msisdn),
  );

  const confirm = () => {
    if (!selected || !navigation.isFocused()) return;
    const { msisdn, userId, subscriptionProductId } = selected;
    if (productId && listLosses(notes, subscriptionProductId, productId).length)
      navigation.navigate('ChangeSubscriptionDowngradeInfo', {
        currentSubscriptionProductId: subscriptionProductId,
        currentSubscriptionName: selected.subscriptionName,
        newSubscriptionProductId: productId,
        newSubscriptionName: productName,
        changePendingInfo: { msisdn, userId },
      });
    else onPhoneNumberPicked?.(msisdn, 'change', userId);
  };

  const makeSections = (): ScreenSection[] => {
    if (isPending) return [{ data: makeLoadingSection('loading', 'large') }];
    return [
      {
        key: 'changeable',
        title: getString('transfer_phone_number_screen_select_existing_subscription'),
        data: [
          makeText('change_subscription_info', getString('change_subscription_header_info_changeable')),
          changeable.length &&
            makeChoiceCard(
              'selectableSubscriptions',
              'radioButtonItem',
              changeable.map((subscription) => ({
                key: keyOf(subscription),
                description: subscription.customerName,
                info: infoOf(subscription),
                selected: subscription === selected,
                onPress: () => setChosenMsisdn(subscription.msisdn),
              })),
            ),
          error && makeReadErrorCard(error, refetch),
          isInCart &&
            makeFeedbackCard(
              getString('select_subscription_selection_replaces_item_title'),
              getString('select_subscription_selection_replaces_item_info'),
              'warning',
            ),
        ],
      },
      {
        key: 'notChangeable',
        title: getString('change_subscription_header_not_changeable'),
        data: [others.length && makeOthers(others)],
      },
    ];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(makeSections())}
      stickyFooter={makeButton('footer_continue', {
        label: getString('generic_continue'),
        disabled: isPending || areNotesAwaited || !selected || !onPhoneNumberPicked,
        onPress: confirm,
      })}
    />
  );
}
