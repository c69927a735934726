import type { QueryClient } from '@tanstack/react-query';
import { getGetMobileSubscriptionQueryKey } from '@/api-client';
import type { CircleNumber } from '@/api-client/services/mobile-subscription/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';

/** Optimistic update of a call circle. */
export const updateCallCircleOptimistically = (
  client: QueryClient,
  msisdn: string,
  change: (numbers: CircleNumber[]) => CircleNumber[],
): void =>
  updateOptimistically(
    client,
    getGetMobileSubscriptionQueryKey(getPrefixForMsisdn(msisdn)),
    ({ prepaidCallCircle: circle, ...subscription }) => ({
      ...subscription,
      prepaidCallCircle: circle && { ...circle, numbers: change(circle.numbers ?? []) },
    }),
  );
