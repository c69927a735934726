import { defineRoutes } from '@/framework/navigation/routeRecord';

export const inboxRoutes = defineRoutes({
  Inbox: { title: 'generic_messages', trackingId: 'inbox', path: 'inbox' },
});
