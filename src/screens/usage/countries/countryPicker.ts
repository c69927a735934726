import { useObservable } from '@/core/useObservable';
import { type Callback, callbackHolder, usePublishedCallback } from '@/screens/shared/usePublishedCallback';

type OnCountryPicked = Callback<[countryIso: string, countryName: string]>;

const onCountryPicked$ = callbackHolder<Parameters<OnCountryPicked>>();

/** For the picker: what to call with the choice, or nothing when nobody waits for it. */
export const useOnCountryPicked = () => useObservable(onCountryPicked$);

/** For the screen that opens the picker. */
export const useCountryPickerScreenDelegate = (onCountryPicked: OnCountryPicked) =>
  usePublishedCallback(onCountryPicked$, onCountryPicked);
