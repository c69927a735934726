import { isSameNumber } from '@/core/format/phoneNumbers';
import type { ShoppingCartAction, ShoppingCartItem } from '@/screens/shop/model/shoppingCart';

type Change = Omit<ShoppingCartItem, 'status'> & { msisdn: string };

/** A number is in the cart once: the new plan takes the place of one that was chosen for it before. */
export function putChangeIntoCart(
  change: Change,
  dispatcher: (action: ShoppingCartAction) => ShoppingCartItem[],
): void {
  const { msisdn, newSubscriptionProductId } = change;
  const cart = dispatcher({ type: 'CLEAN_UP_CART' });
  const held = cart.find((item) => isSameNumber(item.msisdn, msisdn));
  if (!held) dispatcher({ type: 'ADD', item: change });
  else if (held.newSubscriptionProductId !== newSubscriptionProductId)
    dispatcher({ type: 'UPDATE', msisdn, item: change });
}
