import { useGetPrepaidBalance } from '@/api-client';
import { formatKroner } from '@/core/format/numbers';
import { formatDisplayPhoneNumber, getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { settings } from '@/platform/settings';
import { useOnAcknowledged } from '../model/useBalanceDisclaimerScreenDelegate';

/** Tells what becomes of a prepaid balance when its subscription changes. */
export function BalanceDisclaimerScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'BalanceDisclaimerScreen'>) {
  const { data, isPending } = useGetPrepaidBalance(getPrefixForMsisdn(msisdn));
  const onAcknowledged = useOnAcknowledged();
  const balance = data?.balance === undefined ? getString('generic_unknown') : formatKroner(data.balance);
  return (
    <FeedbackLayout
      status="warning"
      title={
        isPending
          ? getString('generic_loading')
          : getString('balance_disclaimer_remaining_balance__format', { balance })
      }
      body={getString('balance_disclaimer_description', {
        phone: formatDisplayPhoneNumber(settings.customerServicePhone),
      })}
      primaryFooterButton={{
        label: getString('generic_continue'),
        // After a reload nobody waits for the answer.
        onPress: onAcknowledged ?? (() => navigation.goBack()),
      }}
    />
  );
}
