import { bool, optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const paymentsRoutes = {
  VippsReceiverScreen: {
    trackingId: 'vipps_receiver',
    path: 'vipps-receiver',
    params: {
      orderId: text,
      name: optional(text),
      category: optional(text),
      vippsApiCategory: optional(text),
      price: optional(text),
      corporate: optional(bool),
      status: optional(text),
      productId: optional(text),
    },
  },
} as const satisfies RouteRecords;
