import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import { usePreference } from '@/core/preferences/usePreference';
import { useFeature } from '@/core/remote-config/useFeature';
import {
  changeCart,
  countCompleteItems,
  markAsIncomplete,
  type ShoppingCartAction,
  type ShoppingCartItem,
  type SimType,
} from './shoppingCart';

/**
 * The cart, and a function that changes it. Each action applies to the stored cart, not to the drawn one, and gives
 * the result at once, so that several can follow each other.
 */
export function useShoppingCartState() {
  const preferences = usePreferencesService();
  const [cart] = usePreference('shoppingCartContent');
  const dispatcher = (action: ShoppingCartAction): ShoppingCartItem[] => {
    const changed = changeCart(preferences.get('shoppingCartContent'), action);
    preferences.set('shoppingCartContent', changed);
    return changed;
  };
  return { cart, dispatcher };
}

export function useShoppingCartItemCount(): number {
  const [cart] = usePreference('shoppingCartContent');
  return countCompleteItems(cart);
}

export function useRemoveAllItemsFromShoppingCart(): () => void {
  const { dispatcher } = useShoppingCartState();
  return () => {
    dispatcher({ type: 'EMPTY_CART' });
  };
}

/** Lets the user change one part of a complete item. */
export function useMarkShoppingCartItemAsIncomplete(): (msisdn: string) => void {
  const preferences = usePreferencesService();
  return (msisdn) => preferences.modify('shoppingCartContent', (cart) => markAsIncomplete(cart, msisdn));
}

/** What a new item starts with: the user chooses a SIM type only while eSIM can be ordered. */
export const useInitialSimType = (): SimType | undefined =>
  useFeature('featureFlagESimOptionInOrderFlow') ? undefined : 'MULTI_SIM';
