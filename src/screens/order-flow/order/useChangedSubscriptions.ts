import { useState } from 'react';
import { getGetMobileSubscriptionQueryOptions } from '@/api-client';
import { useReads } from '@/api-client/scheme/useRead';
import { getMsisdn, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useBalanceDisclaimerScreenDelegate } from '@/screens/invoices/model/useBalanceDisclaimerScreenDelegate';
import type { OrderItem } from './orderRequest';

/**
 * Reads the subscriptions that an order changes. For each that is prepaid, the notice about its balance opens. Leaving the
 * notice with Back, not with its own button, leaves the order as well.
 */
export function useChangedSubscriptions(items: readonly OrderItem[]) {
  const navigation = useAppNavigation();
  const [notified, setNotified] = useState<string>();
  const [acknowledged, setAcknowledged] = useState<readonly string[]>([]);
  const changed = items.filter(({ type }) => type === 'change');
  const subscriptions = useReads(
    changed.map(({ msisdn }) => getGetMobileSubscriptionQueryOptions(getPrefixForMsisdn(getMsisdn(msisdn)))),
  );
  const prepaidMsisdn = changed.find(
    ({ msisdn }, index) => subscriptions[index]?.data?.isPrepaid && !acknowledged.includes(msisdn),
  )?.msisdn;

  const { showDisclaimer } = useBalanceDisclaimerScreenDelegate(
    () => prepaidMsisdn && navigation.navigate('BalanceDisclaimerScreen', { msisdn: prepaidMsisdn }),
    () => {
      setAcknowledged((numbers) => numbers.concat(notified ?? []));
      if (navigation.canGoBack()) navigation.goBack();
    },
  );
  useMoveOn(prepaidMsisdn !== undefined, () => {
    if (notified !== prepaidMsisdn) {
      setNotified(prepaidMsisdn);
      showDisclaimer();
    } else if (navigation.canGoBack()) navigation.goBack();
  });
  return {
    isCorporate: subscriptions[0]?.data?.isCorporate ?? false,
    /** Nothing may be ordered yet: the notice could still open. */
    isPending: subscriptions.some(({ isPending }) => isPending),
  };
}
