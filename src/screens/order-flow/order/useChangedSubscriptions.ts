import { useQueries } from '@tanstack/react-query';
import { useState } from 'react';
import { getGetMobileSubscriptionQueryOptions } from '@/api-client';
import { getMsisdn, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useBalanceDisclaimerScreenDelegate } from '@/screens/invoices/model/useBalanceDisclaimerScreenDelegate';
import type { OrderItem } from './orderRequest';

/**
 * Reads the subscriptions that an order changes. If one is prepaid, the notice about its balance opens until the
 * customer has acknowledged it.
 */
export function useChangedSubscriptions(items: readonly OrderItem[]) {
  const navigation = useAppNavigation();
  const [isAcknowledged, setIsAcknowledged] = useState(false);
  const changed = items.filter(({ type }) => type === 'change');
  const subscriptions = useQueries({
    queries: changed.map(({ msisdn }) =>
      getGetMobileSubscriptionQueryOptions(getPrefixForMsisdn(getMsisdn(msisdn))),
    ),
  });
  const prepaidMsisdn = changed.find((_, index) => subscriptions[index]?.data?.isPrepaid)?.msisdn;

  const { showDisclaimer } = useBalanceDisclaimerScreenDelegate(
    () => prepaidMsisdn && navigation.navigate('BalanceDisclaimerScreen', { msisdn: prepaidMsisdn }),
    () => {
      setIsAcknowledged(true);
      if (navigation.canGoBack()) navigation.goBack();
    },
  );
  useMoveOn(prepaidMsisdn !== undefined && !isAcknowledged, showDisclaimer);
  return { isCorporate: subscriptions[0]?.data?.isCorporate ?? false };
}
