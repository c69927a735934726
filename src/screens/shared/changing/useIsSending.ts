import { useSyncExternalStore } from 'react';
import { useServiceLocator } from '@/core/locator/ServiceLocatorContext';
import type { ValueHolder } from '@/core/ValueHolder';
import type { ChangedThing } from './ChangedThing';
import { findLastingValue, useLastingValue } from './useLastingValue';

const keyOf = (changed: ChangedThing) => `sending ${changed}`;

/** Whether a change of this thing is on its way, from whatever screen. */
export const useIsSending = (changed: ChangedThing): ValueHolder<boolean | undefined> =>
  useLastingValue<boolean>(keyOf(changed));

/** Runs `change` unless another one of the same thing is on its way. An error in it doesn't keep the pages busy. */
export async function runAlone(
  isSending$: ValueHolder<boolean | undefined>,
  change: () => Promise<void>,
): Promise<void> {
  if (isSending$.get()) return;
  isSending$.set(true);
  try {
    await change();
  } finally {
    isSending$.set(false);
  }
}

/** The same for a list of things, such as each number's services: `sending` names those with a change on its way. */
export function useSendingAmong(things: readonly ChangedThing[]) {
  const locator = useServiceLocator();
  const findIsSending = (changed: ChangedThing) => findLastingValue<boolean>(locator, keyOf(changed));
  const subscribe = (onChange: () => void) => {
    const ends = things.map((thing) => findIsSending(thing).subscribe(onChange));
    return () => {
      for (const end of ends) end();
    };
  };
  // As one text, since React compares what it gets by identity.
  const sending = useSyncExternalStore(subscribe, () =>
    things.filter((thing) => findIsSending(thing).get()).join('\n'),
  );
  return { sending: sending.split('\n'), findIsSending };
}
