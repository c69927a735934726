import { useObservable } from '@/core/useObservable';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { type Callback, usePublishedCallback } from '@/screens/shared/usePublishedCallback';
import type { SubscriptionFilter } from './useGetMobileSubscriptionsWithUser';

export type OnSubscriptionPicked = Callback<[msisdn: string]>;

/**
 * The callback of the screen that waits for a number. There is one for each filter: while a picker is open, a link may
 * open a screen that needs another kind of number.
 */
const useHolder = (showOnlySubscriptionsWhich?: SubscriptionFilter) =>
  useLastingValue<OnSubscriptionPicked>(`picker of numbers: ${showOnlySubscriptionsWhich}`);

/** For the picker: the callback that takes the chosen number; undefined when no screen waits for one. */
export const useOnSubscriptionPicked = (showOnlySubscriptionsWhich?: SubscriptionFilter) =>
  useObservable(useHolder(showOnlySubscriptionsWhich));

/** For screens that need a number. The picker may take the place of the screen that opened it. */
export function useSubscriptionSelectionScreenDelegate(
  open: (params: { showOnlySubscriptionsWhich?: SubscriptionFilter }) => void,
  onPicked: OnSubscriptionPicked,
  showOnlySubscriptionsWhich?: SubscriptionFilter,
) {
  usePublishedCallback(useHolder(showOnlySubscriptionsWhich), onPicked, { outlivesOpener: true });
  return { showPicker: () => open({ showOnlySubscriptionsWhich }) };
}
