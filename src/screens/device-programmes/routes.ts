import { oneOf, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const deviceProgrammesRoutes = {
  AgreementDetailsScreen: {
    title: 'services_duvo_mobile_title',
    trackingId: 'duvo_details',
    params: { imei: text, agreementType: oneOf('duvo', 'downpayment', 'watch') },
  },
  BirthdayGiftScreen: {
    title: 'birthday_screen_title',
    trackingId: 'birthday_gift_screen',
    path: 'bursdagsgave',
  },
  DevicesWithDuvoOverviewScreen: { title: 'duvo_agreements_header', trackingId: 'duvo_category' },
  OstrikDetailScreen: {
    title: 'ostrik_screen_title',
    trackingId: 'ostrik_details',
    params: { msisdn: text },
  },
} as const satisfies RouteRecords;
