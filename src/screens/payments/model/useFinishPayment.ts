import { useQueryClient } from '@tanstack/react-query';
import { trackVippsOrder } from '@/access/analytics/events';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { type FinalStatus, type PaymentFacts, paymentKinds } from './paymentKinds';
import { useStartedPayments } from './useStartedPayments';

/**
 * Ends a payment whose result is known. `isTold` says whether the customer reads that now: only then is a sale reported, so
 * that it counts once.
 */
export function useFinishPayment() {
  const queryClient = useQueryClient();
  const analyticsService = useAnalyticsService();
  const { record } = useStartedPayments();

  const reportSale = (
    { id, productName, amount, isCorporate }: PaymentFacts,
    category: string,
    status: FinalStatus,
  ) =>
    trackVippsOrder({
      analyticsService,
      category,
      name: status.agreement?.name ?? productName ?? '',
      price: amount || undefined,
      orderId: status.agreement?.id ?? id,
      isCorporate,
    });

  return (payment: PaymentFacts, status: FinalStatus, isTold: boolean) => {
    const { category, invalidates } = paymentKinds[payment.kind];
    refetchAfterChange(queryClient, invalidates);
    if (isTold && status.state === 'done' && category) reportSale(payment, category, status);
    record(payment.id, isTold ? 'result told' : `read: ${status.state}`);
  };
}
