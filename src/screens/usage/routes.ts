import { defineRoutes, slideUp } from '@/framework/navigation/routeRecord';

export const usageRoutes = defineRoutes({
  CountryDetailsScreen: { title: 'country_details_screen_title', trackingId: 'country_details' },
  CountryPickerScreen: { ...slideUp, title: 'country_selector_screen_title', trackingId: 'country_picker' },
  DataPurchaseScreen: {
    title: 'services_data_purchase_title',
    trackingId: 'products_data_overview',
    path: 'data-purchase/:msisdn',
  },
  DeviceDataUsageListScreen: { title: 'device_data_list_screen_title', trackingId: 'usage_device_list' },
  UsageEventsScreen: { trackingId: 'usage_events_' },
  UsageHomeDataScreen: { title: 'usage_home_data_title', trackingId: 'usage_data_home' },
  UsageRecurringAndOtherScreen: { title: 'usage_other_screen_title', trackingId: 'usage_other' },
  UsageRoamingScreen: { title: 'usage_abroad_screen_title', trackingId: 'usage_roaming' },
  UsageScreen: { title: 'usage_summary_screen_title', trackingId: 'usage_overview' },
});
