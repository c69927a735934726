import { optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const shopRoutes = {
  MyOffersScreen: {
    title: 'my_offers_screen_title',
    trackingId: 'my_offers_overview_screen',
    path: 'mine-tilbud',
    params: { id: optional(text) },
  },
  Shop: { title: 'tab_shop', trackingId: 'shop' },
} as const satisfies RouteRecords;
