import type { QueryClient } from '@tanstack/react-query';
import { outdateReads } from '@/core/cache/outdateReads';
import { tellOtherTabs } from '@/platform/otherTabs';

/** The services of the operator's API, as their addresses begin. */
export type ServiceName =
  | 'agreements'
  | 'app-push-subscription'
  | 'bank-id-identification'
  | 'cend-user-response'
  | 'contacts'
  | 'countries'
  | 'customer-settings'
  | 'customers'
  | 'debt-management'
  | 'employee-payment'
  | 'esim'
  | 'family-bonus'
  | 'fixed-consumer'
  | 'fixed-invoice'
  | 'fixed-order'
  | 'fixed-order-search'
  | 'fixed-subscription'
  | 'frontend-pages'
  | 'handsets'
  | 'hardware-subscriptions'
  | 'invites'
  | 'invoice-control'
  | 'invoices'
  | 'lyndaro'
  | 'message-center-user-proxy'
  | 'mobile-order'
  | 'mobile-product'
  | 'mobile-roaming-price'
  | 'mobile-self-service'
  | 'mobile-sim-service'
  | 'mobile-subscription'
  | 'mobile-traffic-configuration'
  | 'mobile-usage'
  | 'ostrik-subscription'
  | 'payment-connect'
  | 'payment-vipps'
  | 'productfeasibility'
  | 'radiroduz-api'
  | 'radiroduz-quiz'
  | 'ru-ruriv'
  | 'security-subscriptions'
  | 'tindvo'
  | 'tv-content'
  | 'veltrum-zarezurer'
  | 'voice-mail-configuration'
  | 'vpn'
  | 'vpn-administration-business'
  | 'ysmer';

/** Has all answers of these services read anew, here and in the browser's other tabs. */
export function renewReads(queryClient: QueryClient, services: readonly ServiceName[]): Promise<void> {
  tellOtherTabs(services);
  return outdateReads(queryClient, services);
}
