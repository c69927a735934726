import { useNavigation } from '@react-navigation/native';
import { useObservable } from '@/core/useObservable';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { type Callback, usePublishedCallback } from '@/screens/shared/usePublishedCallback';
import type { CartItemType, SimType } from './shoppingCart';

export type OnPhoneNumberPicked = Callback<[number: string, type: CartItemType, userId?: string]>;
export type OnSimTypePicked = Callback<[simType: SimType]>;
export type OnUserPicked = Callback<[userId: string, kind?: string]>;

export type OpenPhoneNumberPicker = (params: { productId: number; userId?: string }) => void;
export type OpenUserPicker = (params: { excludedUserId?: string }) => void;

/** Where a picker finds the callback of its opener. Each tab has its own, since both may have an order under way. */
function useHolder<OnPicked>(picker: string) {
  let navigation = useNavigation();
  // A picker may lie in a stack of its own, above its opener.
  for (let outer = navigation.getParent(); outer?.getState().type === 'stack'; outer = outer.getParent())
    navigation = outer;
  return useLastingValue<OnPicked>(`${picker} picker in ${navigation.getState()?.key}`);
}
const useNumberHolder = () => useHolder<OnPhoneNumberPicked>('number');
const useSimTypeHolder = () => useHolder<OnSimTypePicked>('SIM type');
const useUserHolder = () => useHolder<OnUserPicked>('user');

// For picker screens: the callback that takes the choice; undefined when no screen waits for one.
export const useOnPhoneNumberPicked = () => useObservable(useNumberHolder());
export const useOnSimTypePicked = () => useObservable(useSimTypeHolder());
export const useOnUserPicked = () => useObservable(useUserHolder());

// For the screens that open them.
export function usePhoneNumberPickerScreenDelegate(
  open: OpenPhoneNumberPicker,
  defaultProductId: number | undefined,
  userId: string | undefined,
  onPicked: OnPhoneNumberPicked,
) {
  usePublishedCallback(useNumberHolder(), onPicked);
  return {
    showPicker(productId = defaultProductId) {
      if (productId) open({ productId, userId });
    },
  };
}

export function useSimTypePickerScreenDelegate(open: () => void, onPicked: OnSimTypePicked) {
  usePublishedCallback(useSimTypeHolder(), onPicked);
  return { showPicker: () => open() };
}

export function useUserPickerScreenDelegate(
  open: OpenUserPicker,
  excludedUserId: string | undefined,
  onPicked: OnUserPicked,
) {
  usePublishedCallback(useUserHolder(), onPicked);
  return { showPicker: () => open({ excludedUserId }) };
}
