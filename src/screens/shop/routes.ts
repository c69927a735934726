import { defineRoutes } from '@/framework/navigation/routeRecord';

export const shopRoutes = defineRoutes({
  Shop: { title: 'tab_shop', trackingId: 'shop' },
});
