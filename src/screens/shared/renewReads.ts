import type { QueryClient } from '@tanstack/react-query';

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

/**
 * Invalidates all cached answers of these services. Visible ones are read at once, the others when a screen
 * needs them.
 */
export const renewReads = (queryClient: QueryClient, services: readonly ServiceName[]) =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [path] }) => services.some((name) => String(path).startsWith(`/${name}/`)),
  });
