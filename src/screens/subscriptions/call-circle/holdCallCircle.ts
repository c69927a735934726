import type { QueryClient } from '@tanstack/react-query';
import { getGetMobileSubscriptionQueryKey } from '@/api-client';
import type { CircleNumber } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { holdChange } from '@/screens/shared/holdChange';

/** Optimistic update of a call circle. */
export const holdCallCircle = (
  client: QueryClient,
  msisdn: string,
  change: (numbers: CircleNumber[]) => CircleNumber[],
): void =>
  holdChange(
    client,
    getGetMobileSubscriptionQueryKey(getPrefixForMsisdn(msisdn)),
    ({ prepaidCallCircle: circle, ...subscription }) => ({
      ...subscription,
      prepaidCallCircle: circle && { ...circle, numbers: change(circle.numbers ?? []) },
    }),
  );
