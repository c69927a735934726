import {
  useFetchDuvoSubscriptionDetails,
  useFindDownPaymentSubscriptionsForLoggedInUser,
} from '@/api-client';
import type { DeviceAgreement } from '@/api-client/services/hardware-subscriptions/types';
import { getDeviceName } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getDuvoLink, useDuvoLink } from '../model/useDuvoLink';
import { makeAgreementDetailsContent } from './makeAgreementDetailsContent';

const titles = {
  duvo: 'AgreementDetailsScreen_duvo_title',
  downpayment: 'AgreementDetailsScreen_downpayment_title',
  watch: 'generic_monthly_payment',
} as const;

const withTexts = { texts: 'true' } as const;

const findAgreement = <Agreement extends DeviceAgreement>(list: Agreement[] | undefined, imei: string) =>
  list?.find(({ hardware }) => hardware?.imei === imei);

/** The agreement on a device that is paid month by month. */
export function AgreementDetailsScreen({
  params: { imei, agreementType },
}: Pick<ScreenProps<'AgreementDetailsScreen'>, 'params'>) {
  const duvo = useFetchDuvoSubscriptionDetails(withTexts, { query: { enabled: agreementType === 'duvo' } });
  const downPayments = useFindDownPaymentSubscriptionsForLoggedInUser(withTexts, {
    query: { enabled: agreementType === 'downpayment' },
  });
  const openLink = useLinkOpener();
  const makeDuvoPress = useDuvoLink();
  useTitle(getString(titles[agreementType]));

  const read = { duvo, downpayment: downPayments, watch: undefined }[agreementType];
  // A disabled query still returns its cached data.
  const duvoAgreement =
    agreementType === 'duvo' ? findAgreement(duvo.data?.duvoSubscriptions, imei) : undefined;
  const downPayment =
    agreementType === 'downpayment' ? findAgreement(downPayments.data?.downPayments, imei) : undefined;
  const agreement = duvoAgreement ?? downPayment;
  const isUnread = read && !agreement && !checkNone(read).say;
  return (
    <Screen
      layout="default"
      refreshHandlers={read && [read.refetch]}
      content={
        isUnread
          ? makeScreenContent([{ data: makeMissingContent(read) }])
          : makeAgreementDetailsContent({ imei, agreementType, agreement, duvoAgreement, openLink })
      }
      stickyFooter={
        duvoAgreement?.roles?.includes('OWNER')
          ? makeButton('duvo_cta_button', {
              label: getString('duvo_category_duvo_now_button'),
              onPress: makeDuvoPress(getDuvoLink(imei), getDeviceName(duvoAgreement.hardware ?? {})),
            })
          : undefined
      }
    />
  );
}
