import { useState } from 'react';
import {
  useGetPossibleSubscriptionProductsForNewSubscriptoin,
  useReserveNumbersUsingGET,
  useValidateNumber,
} from '@/api-client';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { lookupPrice } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { useOnPhoneNumberPicked } from '@/screens/shop/model/pickerDelegates';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { makeKeptNumber, makeNewNumber, makeNumberPicker } from './makeNumberPicker';
import { useSelectSubscriptionDataSource } from './useSelectSubscriptionDataSource';

const tooManyChecksCode = 42;

/** Checks whether a typed number can be transferred. When the service reports too many checks, no more are sent. */
function useNumberCheck(typed: string, isWanted: boolean) {
  const isValid = /^\d{8}$/.test(typed);
  const [hasBackedOff, setHasBackedOff] = useState(false);
  // Not `error`, which stays from an earlier visit while the same number is checked again.
  const { data: check, failureReason } = useValidateNumber(typed, {
    query: { enabled: isWanted && !hasBackedOff && isValid, retry: false },
  });
  if (!hasBackedOff && Number(failureOf(failureReason).errorCode) === tooManyChecksCode)
    setHasBackedOff(true);
  const isUsable = isValid && !hasBackedOff && (!check || check.canBeUsed);
  return { isValid, hasBackedOff, check, usableNumber: isUsable ? typed : undefined };
}

/** Numbers that the operator reserves for this customer. Not cached, since others may get the old ones later. */
function useOfferedNumbers(productId: number, isWanted: boolean) {
  const { cart } = useShoppingCartState();
  const answer = useReserveNumbersUsingGET(
    { productId: String(productId), amount: '5' },
    { query: { enabled: isWanted, gcTime: 0, staleTime: 'static' } },
  );
  const { data, error, isFetching, isPending } = answer;
  const ordered = cart.filter(({ status }) => status === 'complete');
  const numbers = (data?.numbers ?? [])
    .flatMap(({ startMsisdn }) => startMsisdn || [])
    .filter((number) => !ordered.some(({ msisdn }) => isSameNumber(msisdn, number)));
  // Offline, a first read is pending without being fetched.
  const isReserving = isFetching || isPending;
  return { numbers: isReserving || error ? [] : numbers, answer, isReserving };
}

/** A number for a new subscription: one that the customer brings along, or a new one. */
export function TransferPhoneNumberScreen({
  params: { productId, userId },
  navigation,
}: ScreenProps<'TransferPhoneNumberScreen'>) {
  const [isNewNumber, setIsNewNumber] = useState(false);
  const [typed, setTyped] = useState('');
  const [chosen, setChosen] = useState<string>();
  const { usableNumber, ...keptNumber } = useNumberCheck(typed, !isNewNumber);
  const { numbers, answer, isReserving } = useOfferedNumbers(productId, isNewNumber);
  const ownSubscriptions = useSelectSubscriptionDataSource(productId);
  const catalogue = useGetPossibleSubscriptionProductsForNewSubscriptoin({ portfolio: 'RAZIDADIVIRAZIR' });
  const onPhoneNumberPicked = useOnPhoneNumberPicked();

  const plan = catalogue.data
    ?.flatMap(({ subscriptions = [] }) => subscriptions)
    .find(({ subscriptionProductId }) => subscriptionProductId === productId);
  const selected = numbers.find((number) => number === chosen) ?? numbers[0];
  const number = isNewNumber ? selected : usableNumber;

  return (
    <Screen
      layout="default"
      refreshHandlers={[catalogue.refetch]}
      content={makeScreenContent(
        makeNumberPicker({
          isNewNumber,
          onChooseOption: (index) => setIsNewNumber(index === 1),
          newNumberFee: lookupPrice(plan?.prices, 'ESTABLISHMENT_FEE_NEW_NUMBER')?.price,
          rows: isNewNumber
            ? makeNewNumber({
                numbers,
                answer,
                selected,
                onSelect: setChosen,
                isReserving,
                isFeeChanging: catalogue.isFetching,
                onRefresh: () => {
                  setChosen(undefined);
                  void answer.refetch();
                },
              })
            : makeKeptNumber({
                ...keptNumber,
                typed,
                onType: setTyped,
                // Also after a failed read, which that screen can repeat.
                onChangeExisting:
                  ownSubscriptions.changeable.length || ownSubscriptions.error
                    ? () =>
                        navigation.navigate('FFSelectSubscriptionScreen', {
                          productId,
                          productName: plan?.name,
                        })
                    : undefined,
              }),
        }),
      )}
      stickyFooter={makeButton('transfer_number_continue', {
        label: getString('generic_continue'),
        // The fee for a new number may change.
        disabled: !number || !onPhoneNumberPicked || catalogue.isFetching,
        onPress: () =>
          number &&
          navigation.isFocused() &&
          onPhoneNumberPicked?.(number, isNewNumber ? 'new' : 'import', userId),
      })}
    />
  );
}
