import { atLoginEnd } from '@/core/atLoginEnd';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';

/** Assurance level 3: confirmed with the national electronic ID. */
export const aal3 = 'urn:veltrum.identity.aal.3';

const none: readonly string[] = [];

/** What the next login must assure. Empty: no step-up is pending. Lives in memory only. */
export const requiredACRValues$ = valueHolder(none);
atLoginEnd(() => requiredACRValues$.set(none));

export const useACRValues = () => useObservable(requiredACRValues$);

export const setEscalationCompleted = () => requiredACRValues$.set(none);

/** `then` opens the login screen, as a rule. */
export function setNeedsNewACRValues(values: readonly string[], then: () => void): void {
  requiredACRValues$.set(values);
  then();
}
