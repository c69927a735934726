import { useState } from 'react';
import { useGetPrepaidBalance } from '@/api-client';
import { getPrefixForMsisdn, msisdnWithPrefix } from '@/core/format/phoneNumbers';
import { remoteList, remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';

/** The balance of a prepaid number, and how much may be added to it. */
export function usePageData(msisdn: string | undefined) {
  const { data, error, isPending, refetch } = useGetPrepaidBalance(
    msisdn && getPrefixForMsisdn(msisdnWithPrefix(msisdn)),
  );
  const [settings] = useState(() => ({
    minAdditionalAmount: remoteNumber('PrePaidTopUpMinValue'),
    maxAdditionalAmount: remoteNumber('PrePaidTopUpMaxValue'),
    maxFinalBalance: remoteNumber('prePaidMaxFinalBalance'),
    defaultAddvalues: remoteList('PrePaidTopUpDefaultAmounts'),
  }));
  const balance = data?.balance;
  const isUnread = balance === undefined && !isPending;
  return {
    ...settings,
    initialBalance: balance ?? 0,
    isPending,
    error: isUnread ? (error ?? new Error(getString('generic_error_could_not_load_data'))) : null,
    refetch,
  };
}
