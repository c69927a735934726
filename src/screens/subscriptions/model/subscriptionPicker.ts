import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';
import { type Callback, usePublishedCallback } from '@/screens/shared/usePublishedCallback';
import type { SubscriptionFilter } from './useGetMobileSubscriptionsWithUser';

export type OnSubscriptionPicked = Callback<[msisdn: string]>;
type Holder = ValueHolder<OnSubscriptionPicked | undefined>;

/** Kept per login, so that a link can't call back a screen of the previous customer. */
const holders = new WeakMap<ServiceLocator, Holder>();

function useHolder(): Holder {
  const locator = useServiceLocator();
  const holder: Holder = holders.get(locator) ?? valueHolder<OnSubscriptionPicked | undefined>(undefined);
  holders.set(locator, holder);
  return holder;
}

/** For the picker: the callback that takes the chosen number; undefined when no screen waits for one. */
export const useOnSubscriptionPicked = () => useObservable(useHolder());

/** For screens that need a number. The picker may take the place of the screen that opened it. */
export function useSubscriptionSelectionScreenDelegate(
  open: (params: { showOnlySubscriptionsWhich?: SubscriptionFilter }) => void,
  onPicked: OnSubscriptionPicked,
  showOnlySubscriptionsWhich?: SubscriptionFilter,
) {
  usePublishedCallback(useHolder(), onPicked, { outlivesOpener: true });
  return { showPicker: () => open({ showOnlySubscriptionsWhich }) };
}
