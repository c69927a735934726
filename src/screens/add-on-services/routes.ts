import { defineRoutes } from '@/framework/navigation/routeRecord';

export const addOnServicesRoutes = defineRoutes({
  CancelPrivatePayServiceScreen: {
    title: 'generic_cancel',
    presentation: 'modal',
    animation: 'slide_from_bottom',
    hasHeader: false,
    trackingId: 'cancel_private_pay_service',
  },
  CancelServiceScreen: { title: 'services_cancel_service_title', trackingId: 'product_cancel' },
  OrderServiceScreen: { title: 'order_service_title', hasLargeTitle: false, trackingId: 'product_order' },
  ServiceDetailScreen: { trackingId: 'radiroduz_screen' },
  ServicesShowMoreScreen: { title: 'generic_services', trackingId: 'products_overview' },
  VippsReceiverEmployeePaymentScreen: {
    title: 'private_pay_data_title',
    presentation: 'modal',
    hasLargeTitle: false,
    trackingId: 'vipps_receiver_employee_payment',
    path: 'vipps-receiver-employee-payment',
  },
});
