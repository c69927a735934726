import { number, optional, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';

export const devicesAndInsuranceRoutes = {
  DeviceOverviewScreen: {
    title: 'device_overview_title',
    trackingId: 'device_details',
    params: { imei: optional(text), msisdn: optional(text) },
  },
  HandsetInsuranceDetailsScreen: {
    title: 'HandSetInsuranceDetailsScreen:screen_title',
    trackingId: 'insurance_details',
    params: { insuranceId: text, imei: text },
  },
  InsuranceChangeScreen: {
    title: 'insurance_change_navigation_title',
    trackingId: 'insurance_change',
    params: { imei: text, agreementId: text },
  },
  InsuranceOrderDetailsScreen: {
    title: 'generic_change_to',
    trackingId: 'insurance_order_details',
    params: { imei: text, insuranceProductId: number },
  },
  InsuranceOrderScreen: {
    title: 'generic_your_order',
    hasLargeTitle: false,
    trackingId: 'insurance_confirm_order',
    params: { imei: text, insuranceId: number },
  },
  InsuranceOverviewScreen: {
    title: 'InsuranceOverviewScreen:screen_title',
    trackingId: 'insurance_overview',
  },
  ProofOfInsuranceScreen: {
    ...slideUp,
    title: 'insurance_certificate_title',
    trackingId: 'insurance_details_proof_of_insurance',
    params: { imei: optional(text), msisdn: optional(text), productId: optional(number) },
  },
} as const satisfies RouteRecords;
