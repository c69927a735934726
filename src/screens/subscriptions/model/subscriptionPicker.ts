import type { ServiceLocator } from '@/core/locator/ServiceLocator';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';
import { type Answer, usePublishedAnswer } from '@/screens/shared/usePublishedAnswer';
import type { SubscriptionFilter } from './useGetMobileSubscriptionsWithUser';

export type OnSubscriptionPicked = Answer<[msisdn: string]>;
type Holder = ValueHolder<OnSubscriptionPicked | undefined>;

/** One for each login: a link must not run what somebody else's screens left behind. */
const holders = new WeakMap<ServiceLocator, Holder>();

function useHolder(): Holder {
  const locator = useServiceLocator();
  const holder: Holder = holders.get(locator) ?? valueHolder<OnSubscriptionPicked | undefined>(undefined);
  holders.set(locator, holder);
  return holder;
}

/** For the picker: what to call with the chosen number, or nothing when nobody has asked. */
export const useOnSubscriptionPicked = () => useObservable(useHolder());

/** For screens that need a number. The picker may take the place of the screen that opened it. */
export function useSubscriptionSelectionScreenDelegate(
  open: (params: { showOnlySubscriptionsWhich?: SubscriptionFilter }) => void,
  onPicked: OnSubscriptionPicked,
  showOnlySubscriptionsWhich?: SubscriptionFilter,
) {
  usePublishedAnswer(useHolder(), onPicked, { outlivesOpener: true });
  return { showPicker: () => open({ showOnlySubscriptionsWhich }) };
}
