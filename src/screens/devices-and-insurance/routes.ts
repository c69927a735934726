import { defineRoutes, slideUp } from '@/framework/navigation/routeRecord';

export const devicesAndInsuranceRoutes = defineRoutes({
  DeviceOverviewScreen: { title: 'device_overview_title', trackingId: 'device_details' },
  HandsetInsuranceDetailsScreen: {
    title: 'HandSetInsuranceDetailsScreen:screen_title',
    trackingId: 'insurance_details',
  },
  InsuranceChangeScreen: { title: 'insurance_change_navigation_title', trackingId: 'insurance_change' },
  InsuranceOrderDetailsScreen: { title: 'generic_change_to', trackingId: 'insurance_order_details' },
  InsuranceOrderScreen: {
    title: 'generic_your_order',
    hasLargeTitle: false,
    trackingId: 'insurance_confirm_order',
  },
  InsuranceOverviewScreen: {
    title: 'InsuranceOverviewScreen:screen_title',
    trackingId: 'insurance_overview',
  },
  ProofOfInsuranceScreen: {
    ...slideUp,
    title: 'insurance_certificate_title',
    trackingId: 'insurance_details_proof_of_insurance',
  },
});
