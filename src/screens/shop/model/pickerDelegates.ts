import { useObservable } from '@/core/useObservable';
import { type Callback, callbackHolder, usePublishedCallback } from '@/screens/shared/usePublishedCallback';
import type { CartItemType, SimType } from './shoppingCart';

export type OnPhoneNumberPicked = Callback<[number: string, type: CartItemType, userId?: string]>;
export type OnSimTypePicked = Callback<[simType: SimType]>;
export type OnUserPicked = Callback<[userId: string, kind?: string]>;

export type OpenPhoneNumberPicker = (params: { productId: number; userId?: string }) => void;
export type OpenUserPicker = (params: { excludedUserId?: string }) => void;

const onPhoneNumberPicked$ = callbackHolder<Parameters<OnPhoneNumberPicked>>();
const onSimTypePicked$ = callbackHolder<Parameters<OnSimTypePicked>>();
const onUserPicked$ = callbackHolder<Parameters<OnUserPicked>>();

// For picker screens: the callback that takes the choice; undefined when no screen waits for one.
export const useOnPhoneNumberPicked = () => useObservable(onPhoneNumberPicked$);
export const useOnSimTypePicked = () => useObservable(onSimTypePicked$);
export const useOnUserPicked = () => useObservable(onUserPicked$);

// For the screens that open them.
export function usePhoneNumberPickerScreenDelegate(
  open: OpenPhoneNumberPicker,
  defaultProductId: number | undefined,
  userId: string | undefined,
  onPicked: OnPhoneNumberPicked,
) {
  usePublishedCallback(onPhoneNumberPicked$, onPicked);
  return {
    showPicker(productId = defaultProductId) {
      if (productId) open({ productId, userId });
    },
  };
}

export function useSimTypePickerScreenDelegate(open: () => void, onPicked: OnSimTypePicked) {
  usePublishedCallback(onSimTypePicked$, onPicked);
  return { showPicker: () => open() };
}

export function useUserPickerScreenDelegate(
  open: OpenUserPicker,
  excludedUserId: string | undefined,
  onPicked: OnUserPicked,
) {
  usePublishedCallback(onUserPicked$, onPicked);
  return { showPicker: () => open({ excludedUserId }) };
}
