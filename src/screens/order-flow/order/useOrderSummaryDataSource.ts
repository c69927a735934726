import {
  getPortTimesUsingGET,
  useGetLoggedInCustomer,
  useGetPossibleSubscriptionProductsForNewSubscriptoin,
  validateOrderUsingPOST,
} from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import { getCurrentDate } from '@/core/dates';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { validationOptions } from '@/screens/shared/ordering/validationOptions';
import { failureWithoutData, isAwaited, refetchOnce } from '@/screens/shared/reading/queryState';
import { getValidationErrors } from '../model/getValidationErrors';
import { isComplete, makeOrderLines } from './makeOrderLines';
import { makeOrderRequest, type OrderItem } from './orderRequest';

async function prepareOrder(items: readonly OrderItem[]) {
  const portTimes = items.some(({ type }) => type === 'import')
    ? await getPortTimesUsingGET({ withPostageTime: 'true' })
    : undefined;
  const earliestDate = portTimes?.earliestPortingTime ?? getCurrentDate();
  const request = await makeOrderRequest(items, earliestDate);
  return { request, portTimes, earliestDate, validation: await validateOrderUsingPOST(request) };
}

/** The service's validation of these items, with prices and included products. */
export function useOrderSummaryDataSource(items: readonly OrderItem[]) {
  const prepared = useRead({
    queryKey: ['order-summary', items],
    queryFn: () => prepareOrder(items),
    enabled: items.length > 0,
    ...validationOptions,
  });
  const user = (['change', 'new', 'import'] as const)
    .map((type) => items.find((item) => item.type === type))
    .find(Boolean);
  const catalogue = useGetPossibleSubscriptionProductsForNewSubscriptoin({
    portfolio: 'RAZIDADIVIRAZIR',
    userId: user?.userId,
  });
  const customer = useGetLoggedInCustomer();
  const canChooseSim = useFeature('featureFlagESimOptionInOrderFlow');
  const showAddons = useFeature('featureFlagShowAddonsOnOrderSummary');

  const { data } = prepared;
  const refusals = data ? getValidationErrors(data.validation) : [];
  const lines = data
    ? makeOrderLines(data.validation, {
        items,
        canChooseSim,
        showAddons,
        ownUserId: customer.data?.userId,
        families: catalogue.data,
      })
    : [];
  // Nothing is ordered that isn't shown with its price.
  const isIncomplete = data !== undefined && !isComplete(lines, items);
  return {
    order: data,
    lines,
    customer: customer.data,
    isPending: prepared.isPending || isAwaited(catalogue) || isAwaited(customer),
    prices: checkAmounts(prepared),
    /** Why the service refuses the order. */
    problems: refusals.length
      ? getString('change_subscription_error_invalid_changes__format', { errors: refusals.join('\n') })
      : undefined,
    error: isIncomplete ? new Error() : failureWithoutData(prepared),
    refetch: () => Promise.all([prepared, catalogue, customer].map(refetchOnce)),
    /** Refetches what the plans include and where the cards go, not the validation. */
    refetchFacts: () => Promise.all([catalogue.refetch(), customer.refetch()]),
  };
}
