import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const inboxRoutes = {
  Inbox: { title: 'generic_messages', trackingId: 'inbox', path: 'inbox' },
} as const satisfies RouteRecords;
