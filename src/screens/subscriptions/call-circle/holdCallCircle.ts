import type { QueryClient } from '@tanstack/react-query';
import { getGetMobileSubscriptionQueryKey } from '@/api-client';
import type { MobileSubscription, PrepaidCallCircle } from '@/api-client/services/mobile-subscription/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { holdChange } from '@/screens/shared/holdChange';

type Numbers = PrepaidCallCircle['numbers'];

/** Shows what has changed in a call circle before the service does. */
export const holdCallCircle = (
  client: QueryClient,
  msisdn: string,
  change: (numbers: Numbers) => Numbers,
): void =>
  holdChange<MobileSubscription>(
    client,
    getGetMobileSubscriptionQueryKey(getPrefixForMsisdn(msisdn)),
    ({ prepaidCallCircle: circle, ...subscription }) => ({
      ...subscription,
      prepaidCallCircle: circle && { ...circle, numbers: change(circle.numbers) },
    }),
  );
