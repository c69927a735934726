import { isSameNumber } from '@/core/format/phoneNumbers';
import type { ShoppingCartItem } from '@/core/preferences/schema';

export type { ShoppingCartItem };
export type CartItemStatus = ShoppingCartItem['status'];
export type CartItemType = NonNullable<ShoppingCartItem['type']>;
/** "MULTI_SIM" is one physical SIM card. */
export type SimType = NonNullable<ShoppingCartItem['simType']>;

/** Fields that are present but undefined clear the stored value. */
export type CartItemFields = Partial<Omit<ShoppingCartItem, 'status'>>;

export type ShoppingCartAction =
  | { type: 'ADD'; item: CartItemFields }
  | { type: 'UPDATE_PENDING_ITEM'; item: CartItemFields }
  | { type: 'UPDATE'; msisdn: string; item: CartItemFields }
  | { type: 'REMOVE_BY_STATUS'; status: CartItemStatus }
  | { type: 'REMOVE_ITEM'; prodId?: number; msisdn?: string }
  | { type: 'CLEAN_UP_CART' }
  | { type: 'EMPTY_CART' };

type Cart = ShoppingCartItem[];

/** Whether an item can be ordered. A changed subscription keeps its SIM card, so it needs no SIM type. */
export function getCartItemCompletionStatus(item: CartItemFields): CartItemStatus {
  const { msisdn, newSubscriptionProductId, userId, type, simType } = item;
  const isComplete = msisdn && newSubscriptionProductId && userId && type && (simType || type === 'change');
  return isComplete ? 'complete' : 'incomplete';
}

const isIncomplete = ({ status }: ShoppingCartItem) => status === 'incomplete';
const withStatus = (item: CartItemFields): ShoppingCartItem => ({
  ...item,
  status: getCartItemCompletionStatus(item),
});

/** Items that have no number yet count as sharing one. */
const isNumberShared = (a: string | undefined, b: string | undefined) => (!a && !b) || isSameNumber(a, b);

/** An order holds a number once: the latest item with it stays. */
const withoutEarlierOfSameNumber = (cart: Cart): Cart =>
  cart.filter(
    ({ msisdn }, position) => !cart.slice(position + 1).some((later) => isNumberShared(later.msisdn, msisdn)),
  );

function fillPendingItem(cart: Cart, fields: CartItemFields): Cart {
  const pending = findPendingItem(cart);
  if (!pending) return cart;
  return withoutEarlierOfSameNumber(
    cart.map((item) => (item === pending ? withStatus({ ...item, ...fields }) : item)),
  );
}

/** The cart after an action; the given cart stays as it is. */
export function changeCart(cart: Cart, action: ShoppingCartAction): Cart {
  switch (action.type) {
    case 'ADD':
      return [...cart, withStatus(action.item)];
    case 'UPDATE_PENDING_ITEM':
      return fillPendingItem(cart, action.item);
    case 'UPDATE':
      return cart.map((item) =>
        isSameNumber(item.msisdn, action.msisdn) ? { ...item, ...action.item } : item,
      );
    case 'REMOVE_BY_STATUS':
      return cart.filter(({ status }) => status !== action.status);
    case 'REMOVE_ITEM':
      return cart.filter(
        (item) =>
          item.newSubscriptionProductId !== action.prodId || !isNumberShared(item.msisdn, action.msisdn),
      );
    case 'CLEAN_UP_CART':
      return cart
        .map((item) => (isIncomplete(item) ? withStatus(item) : item))
        .filter((item) => !isIncomplete(item));
    case 'EMPTY_CART':
      return [];
    default:
      return cart;
  }
}

/**
 * Makes the item of one order the pending one, in place of what the cart holds for its number. Unfinished items of
 * other orders are removed: each order keeps its own (`useOrderedItem`) and adds it again with its next choice.
 */
export function makePending(cart: Cart, item: CartItemFields): Cart {
  const others = changeCart(cart, { type: 'CLEAN_UP_CART' });
  const held = others.find(({ msisdn }) => isSameNumber(msisdn, item.msisdn));
  const pending: ShoppingCartItem = { ...held, ...item, status: 'incomplete' };
  return held ? others.map((other) => (other === held ? pending : other)) : [...others, pending];
}

/** The operator keeps carts without their SIM types, which then count as the regular one. */
export const markAsIncomplete = (cart: Cart, msisdn: string): Cart =>
  cart.map((item) =>
    isSameNumber(item.msisdn, msisdn)
      ? { ...item, simType: item.simType ?? 'MULTI_SIM', status: 'incomplete' }
      : item,
  );

export const countCompleteItems = (cart: Cart): number => cart.filter((item) => !isIncomplete(item)).length;

/** The item that is being ordered or changed. */
export const findPendingItem = (cart: Cart): ShoppingCartItem | undefined => cart.find(isIncomplete);

export const hasPendingOrder = (cart: Cart): boolean => cart.some(isIncomplete);

export const hasSingleChangeSubscription = (cart: Cart): boolean =>
  cart.length === 1 && cart.every((item) => !isIncomplete(item) && item.type === 'change');
