import { useOnFocus } from '@/framework/navigation/useOnFocus';
import { useShoppingCartState } from './useShoppingCartState';

/**
 * Tidies the cart whenever the screen comes into view: new items that were never completed go, and items whose change
 * was abandoned count again as they were.
 */
export function useCleanUpCart(isWanted = true): void {
  const { dispatcher } = useShoppingCartState();
  useOnFocus(() => {
    if (isWanted) dispatcher({ type: 'CLEAN_UP_CART' });
  });
}
