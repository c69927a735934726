import { useGetMobileSubscriptions } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';

const withInvoiceControl = (subscriptions: MobileSubscription[]) =>
  subscriptions.filter((subscription) => subscription?.invoiceControlVersion === 2);

const none: MobileSubscription[] = [];

/** The subscriptions whose costs an employer shares with the user. */
export function useSubscriptionsWithInvoiceControl() {
  const { data = none, isPending } = useGetMobileSubscriptions({ query: { select: withInvoiceControl } });
  return { subscriptions: data, isPending };
}
