import { getCustomerByUserId } from '@/api-client';
import type { MobileOrder, NewSubscription } from '@/api-client/services/mobile-order/types';
import { isSameNumber, removePrefixesIfNeeded } from '@/core/format/phoneNumbers';
import type { CartItemType, ShoppingCartItem } from '@/screens/shop/model/shoppingCart';

/** What an order needs to know of each subscription in it. */
export interface OrderItem extends Pick<ShoppingCartItem, 'simType' | 'newSubscriptionName'> {
  type: CartItemType;
  msisdn: string;
  userId: string;
  newSubscriptionProductId: number;
}

export const isOrderItem = (item: ShoppingCartItem): item is ShoppingCartItem & OrderItem =>
  item.status === 'complete';

/** An extra product that the customer doesn't keep at its new price. */
export interface DeselectedProduct {
  inventoryId: string;
  msisdn: string;
}

async function makeNewSubscription(item: OrderItem): Promise<NewSubscription> {
  const { customerIds } = await getCustomerByUserId(item.userId);
  const formFactor = item.simType ?? 'MULTI_SIM';
  return {
    msisdn: removePrefixesIfNeeded(item.msisdn),
    subscriptionProductId: String(item.newSubscriptionProductId),
    customerReferences: { belmoIdUser: String(customerIds.belmoId) },
    mainSimcardProduct: {
      formFactor,
      ...(formFactor !== 'E_SIM' && { simcardDeliveryAddressType: 'USER_RESIDENCE' }),
    },
  };
}

/** The record to validate. It fails as a whole when a user can't be read: nobody may be missing from the order. */
export async function makeOrderRequest(items: readonly OrderItem[], importDate: Date): Promise<MobileOrder> {
  const ofType = (type: CartItemType) => items.filter((item) => item.type === type);
  const [newSubscriptions, imported] = await Promise.all([
    Promise.all(ofType('new').map(makeNewSubscription)),
    Promise.all(ofType('import').map(makeNewSubscription)),
  ]);
  return {
    changeSubscriptions: ofType('change').map(({ msisdn, newSubscriptionProductId }) => ({
      msisdn: removePrefixesIfNeeded(msisdn),
      subscriptionProductId: String(newSubscriptionProductId),
    })),
    newSubscriptions,
    importSubscriptions: imported.map((subscription) => ({
      ...subscription,
      importInfo: { autoCorrectImportDateAndTimeIfInvalid: true, importDateAndTime: importDate },
    })),
  };
}

/** The validated record with what the customer has chosen since. */
export const completeOrder = (
  request: MobileOrder,
  deselected: readonly DeselectedProduct[],
  importDates: Readonly<Record<string, Date>>,
): MobileOrder => ({
  ...request,
  changeSubscriptions: request.changeSubscriptions.map((change) => ({
    ...change,
    addonProductsToRemove: deselected
      .filter(({ msisdn }) => isSameNumber(msisdn, change.msisdn))
      .map(({ inventoryId }) => ({ inventoryProductId: inventoryId })),
  })),
  importSubscriptions: request.importSubscriptions?.map((subscription) => ({
    ...subscription,
    importInfo: {
      ...subscription.importInfo,
      importDateAndTime: importDates[subscription.msisdn] ?? subscription.importInfo.importDateAndTime,
    },
  })),
});
