import { getString } from '@/core/texts/getString';
import { countryCode, oneOf, optional, phoneNumber, text } from '@/framework/navigation/params';
import { type RouteRecords, slideUp } from '@/framework/navigation/routeRecord';
import { getHeaderFromTrafficType } from './getHeaderFromTrafficType';

export const usageRoutes = {
  CountryDetailsScreen: {
    title: 'country_details_screen_title',
    trackingId: 'country_details',
    params: { msisdn: text, countryIso: countryCode },
  },
  CountryPickerScreen: {
    ...slideUp,
    title: 'country_selector_screen_title',
    trackingId: 'country_picker',
    params: { msisdn: optional(text) },
  },
  DataPurchaseScreen: {
    title: ({ serviceType }) =>
      getString(
        serviceType === 'SPEED_RELOAD' ? 'services_speed_reload_section' : 'services_data_purchase_title',
      ),
    trackingId: 'products_data_overview',
    path: 'data-purchase/:msisdn',
    params: {
      msisdn: optional(phoneNumber),
      serviceType: optional(text),
      countryIso: optional(countryCode),
      selectedCountryName: optional(text),
    },
  },
  DeviceDataUsageListScreen: {
    title: 'device_data_list_screen_title',
    trackingId: 'usage_device_list',
    params: { msisdn: text },
  },
  UsageEventsScreen: {
    title: ({ trafficType }) => getHeaderFromTrafficType(trafficType),
    trackingId: ({ trafficType, areaZone }) => `usage_events_${trafficType}_${areaZone}`.toLowerCase(),
    params: {
      msisdn: text,
      trafficType: oneOf('TALK', 'SMS', 'MMS', 'DATA', 'OTHER', 'BANDWIDTH'),
      /** "NATIONAL" includes the EU. */
      areaZone: oneOf('NATIONAL', 'ROAMING'),
    },
  },
  UsageHomeDataScreen: {
    title: 'usage_home_data_title',
    trackingId: 'usage_data_home',
    params: { msisdn: text },
  },
  UsageRecurringAndOtherScreen: {
    title: 'usage_other_screen_title',
    trackingId: 'usage_other',
    params: { msisdn: text },
  },
  UsageRoamingScreen: {
    title: 'usage_abroad_screen_title',
    trackingId: 'usage_roaming',
    params: { msisdn: text },
  },
  UsageScreen: {
    title: 'usage_summary_screen_title',
    trackingId: 'usage_overview',
    params: { msisdn: text },
  },
} as const satisfies RouteRecords;
