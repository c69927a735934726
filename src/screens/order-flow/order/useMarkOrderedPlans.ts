import { getCurrentDate } from '@/core/dates';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { Preferences } from '@/core/preferences/schema';
import type { OrderItem } from './orderRequest';

type RecentOrders = Preferences['recentlyOrderedInventoryIds'];
type OrderStatus = RecentOrders[string]['orderStatus'];

/** In seconds. It may take the service this long to list a new order. */
const pendingTime = 10;

/** Returns a function that stores the ordered plans with their status for a few seconds. */
export function useMarkOrderedPlans() {
  const preferences = usePreferencesService();
  return (items: readonly OrderItem[], orderStatus: OrderStatus): void => {
    const expiryTime = Math.floor(getCurrentDate().getTime() / 1000) + pendingTime;
    preferences.modify('recentlyOrderedInventoryIds', (orders) => ({
      ...orders,
      ...Object.fromEntries(
        items.map(({ newSubscriptionProductId }) => [newSubscriptionProductId, { orderStatus, expiryTime }]),
      ),
    }));
  };
}
