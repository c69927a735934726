import { getCurrentDate } from '@/core/dates';
import { usePreferencesService } from '@/core/locator/ServiceLocatorContext';
import type { Preferences } from '@/core/preferences/schema';
import type { OrderItem } from './orderRequest';

type RecentOrders = Preferences['recentlyOrderedInventoryIds'];
type OrderStatus = RecentOrders[string]['orderStatus'];

/** In seconds: as long as the service may not know of the order yet. */
const pendingTime = 10;

/** Gives a function that remembers for a moment what was ordered. */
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
