import {
  fixedorderv1validateChangeOrder,
  useFixedsubscriptionv2getFixedSubscription,
  useGetContactDetailsWithBelmoIdFromHeader,
  useGetLoggedInCustomer,
} from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import type { RouteParams } from '@/framework/navigation/types';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { validationOptions } from '@/screens/shared/ordering/validationOptions';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { makeSpeedOrder } from './speedOrder';

/**
 * The service's validation of the speed change. It is repeated when the contact details change, but not once the order
 * `isSent`.
 */
export function useSpeedValidation(params: RouteParams<'ChangeInternetSpeedSummaryScreen'>, isSent: boolean) {
  const subscription = useFixedsubscriptionv2getFixedSubscription(params.subscriptionId);
  const customer = useGetLoggedInCustomer();
  const contact = useGetContactDetailsWithBelmoIdFromHeader();
  const reads = [subscription, customer, contact];
  const isReachable = !!contact.data?.emailAddress || !!contact.data?.phoneNumber;
  const order = contact.data && isReachable ? makeSpeedOrder(params, contact.data) : undefined;
  const validation = useRead({
    queryKey: ['speed-change', order],
    queryFn: () => order && fixedorderv1validateChangeOrder(params.subscriptionId, order),
    enabled: !!order && !!subscription.data && !!customer.data && !isSent,
    ...validationOptions,
  });

  const failed = reads.filter(({ data, error }) => !data && error);
  return {
    order,
    subscription: subscription.data,
    customer: customer.data,
    validation: validation.data,
    answer: validation,
    prices: checkAmounts(validation),
    /** Why the validation failed. */
    refusal: failureWithoutData(validation),
    /** Why something that the order needs couldn't be read. */
    readError: failed[0]?.error,
    /** Whether the order lacks a mail address or a phone number. */
    lacksContactDetails: !!contact.data && !isReachable,
    contact,
    refetch: () =>
      Promise.allSettled<unknown>((failed.length ? failed : [validation]).map(({ refetch }) => refetch())),
  };
}
