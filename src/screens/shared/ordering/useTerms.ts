import { useState } from 'react';
import { useLinkOpener } from '@/framework/navigation/linkOpener';

/**
 * The box that accepts the terms of an order. `ordered` is all that the customer agrees to: when it changes, they are
 * asked again. While it is `undefined`, it isn't known yet.
 */
export function useTerms(ordered: unknown) {
  const present = ordered === undefined ? undefined : JSON.stringify(ordered);
  const [known, setKnown] = useState(present);
  const [areTermsAccepted, setAreTermsAccepted] = useState(false);
  if (present !== undefined && present !== known) {
    setKnown(present);
    if (known !== undefined) setAreTermsAccepted(false);
  }
  return {
    areTermsAccepted,
    onToggleTerms: () => setAreTermsAccepted((areAccepted) => !areAccepted),
    openLink: useLinkOpener(),
  };
}
