import { getString } from '@/core/texts/getString';
import { bool, data, id, number, optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';
import { getServicesScreenTypeForSpecialProductIds } from './model/getServicesScreenTypeForSpecialProductIds';

export const addOnServicesRoutes = {
  CancelPrivatePayServiceScreen: {
    title: 'generic_cancel',
    presentation: 'modal',
    animation: 'slide_from_bottom',
    hasHeader: false,
    trackingId: 'cancel_private_pay_service',
    params: { msisdn: text, productId: number, productName: optional(text) },
  },
  CancelServiceScreen: {
    title: 'services_cancel_service_title',
    trackingId: 'product_cancel',
    params: {
      msisdn: text,
      productId: number,
      familyId: optional(number),
      productName: optional(text),
      inventoryId: optional(id),
      isMonthlyPrice: optional(bool),
    },
  },
  OrderServiceScreen: {
    title: 'order_service_title',
    hasLargeTitle: false,
    trackingId: 'product_order',
    params: { msisdn: text, productId: number, familyId: optional(number), productName: optional(text) },
  },
  ServiceDetailScreen: {
    title: ({ productName }) =>
      typeof productName === 'string' ? productName : getString('generic_details'),
    trackingId: ({ productId }) =>
      getServicesScreenTypeForSpecialProductIds(productId) ? 'radiroduz_screen' : 'product_details',
    params: {
      productId: number,
      msisdn: text,
      familyId: optional(number),
      productName: optional(text),
      inventoryId: optional(id),
      isMonthlyPrice: optional(bool),
    },
  },
  ServicesShowMoreScreen: {
    title: 'generic_services',
    trackingId: ({ categoryToHide, categoryToShow }) => {
      if (categoryToHide) return `products_overview_hide_${categoryToHide}`;
      return categoryToShow ? `products_overview_show_${categoryToShow}` : 'products_overview';
    },
    params: { msisdn: text, categoryToHide: optional(text), categoryToShow: optional(text) },
  },
  VippsReceiverEmployeePaymentScreen: {
    title: 'private_pay_data_title',
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'vipps_receiver_employee_payment',
    path: 'vipps-receiver-employee-payment',
    params: {
      msisdn: text,
      productOfferId: number,
      productName: optional(text),
      price: optional(text),
      isCorporate: optional(bool),
      corporate: optional(bool),
      /** Why the payment couldn't start. Never comes from a link. */
      error: optional(data<{ errorCode?: number | string; description?: string }>()),
    },
  },
} as const satisfies RouteRecords;
