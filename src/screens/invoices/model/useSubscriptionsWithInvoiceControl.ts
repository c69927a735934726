import { useGetMobileSubscriptions } from '@/api-client';
import type { MobileSubscription } from '@/api-client/services/mobile-subscription/types';
import { failureWithoutData } from '@/screens/shared/reading/queryState';

const withInvoiceControl = (subscriptions: MobileSubscription[]) =>
  subscriptions.filter(({ invoiceControlVersion }) => invoiceControlVersion === 2);

const none: MobileSubscription[] = [];

/** The subscriptions whose costs an employer shares with the user. */
export function useSubscriptionsWithInvoiceControl() {
  const query = useGetMobileSubscriptions({ query: { select: withInvoiceControl } });
  return { answer: query, subscriptions: query.data ?? none, isUnread: !!failureWithoutData(query) };
}
