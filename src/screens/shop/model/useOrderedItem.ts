import { useRoute } from '@react-navigation/native';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { type CartItemFields, makePending, type ShoppingCartItem } from './shoppingCart';
import { useShoppingCartState } from './useShoppingCartState';

/**
 * The cart item that this page orders or changes, with everything chosen for it so far. Other pages may be ordering
 * other items at the same time.
 */
export function useOrderedItem() {
  const item$ = useLastingValue<CartItemFields>(`ordered on ${useRoute().key}`);
  const preferences = usePreferencesService();
  const { dispatcher } = useShoppingCartState();
  const fill = (fields: CartItemFields): ShoppingCartItem[] => {
    const item = item$.get() ?? {};
    item$.set({ ...item, ...fields });
    preferences.modify('shoppingCartContent', (cart) => makePending(cart, item));
    return dispatcher({ type: 'UPDATE_PENDING_ITEM', item: fields });
  };
  return { begin: item$.set, fill };
}
