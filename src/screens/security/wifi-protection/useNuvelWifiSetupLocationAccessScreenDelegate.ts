import { useObservable } from '@/core/useObservable';
import { callbackHolder, usePublishedCallback } from '@/screens/shared/usePublishedCallback';

const onDone$ = callbackHolder<[]>();

/** For the location-access screen: what it calls once the user has answered, or nothing when no screen waits. */
export const useLocationAccessOnDone = () => useObservable(onDone$);

/** For a screen that asks for access to the location and goes on whatever the answer is. */
export function useNuvelWifiSetupLocationAccessScreenDelegate(
  showLocationAccess: () => void,
  onDone: () => void,
) {
  usePublishedCallback(onDone$, onDone);
  return { showLocationAccess };
}
