import { useObservable } from '@/core/useObservable';
import { type Callback, callbackHolder, usePublishedCallback } from '@/screens/shared/usePublishedCallback';
import type { SubscriptionFilter } from './useGetMobileSubscriptionsWithUser';

export type OnSubscriptionPicked = Callback<[msisdn: string]>;

const onSubscriptionPicked$ = callbackHolder<Parameters<OnSubscriptionPicked>>();

/** For the picker: the callback that takes the chosen number; undefined when no screen waits for one. */
export const useOnSubscriptionPicked = () => useObservable(onSubscriptionPicked$);

/** For screens that need a number. The picker may take the place of the screen that opened it. */
export function useSubscriptionSelectionScreenDelegate(
  open: (params: { showOnlySubscriptionsWhich?: SubscriptionFilter }) => void,
  onPicked: OnSubscriptionPicked,
  showOnlySubscriptionsWhich?: SubscriptionFilter,
) {
  usePublishedCallback(onSubscriptionPicked$, onPicked, { outlivesOpener: true });
  return { showPicker: () => open({ showOnlySubscriptionsWhich }) };
}
