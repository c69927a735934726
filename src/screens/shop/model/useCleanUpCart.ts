import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useShoppingCartState } from './useShoppingCartState';

/**
 * Tidies the cart whenever the screen comes into view: new items that were never completed go, and items whose change
 * was abandoned count again as they were.
 */
export function useCleanUpCart(isWanted = true): void {
  const { dispatcher } = useShoppingCartState();
  const cleanUp = useEffectEvent(() => {
    if (isWanted) dispatcher({ type: 'CLEAN_UP_CART' });
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) cleanUp();
  }, [isFocused]);
}
