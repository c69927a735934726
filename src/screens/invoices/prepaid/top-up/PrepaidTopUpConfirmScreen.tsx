import { useGetMobileSubscription } from '@/api-client';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { usePayInPaymentApp } from '@/screens/payments/model/usePayInPaymentApp';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';

const makeAmountCard = (amount: number): ContentItem =>
  makeCard('amount', [
    { type: 'titleText', key: 'price_title', props: { title: getString('prepaid_top_up_amount') } },
    { type: 'details', key: 'price', props: { details: formatKronerAndOre(amount) } },
  ]);

/** The last step before the payment app: what is paid, and on which terms. */
export function PrepaidTopUpConfirmScreen({
  params: { msisdn, paymentAmount },
}: Pick<ScreenProps<'PrepaidTopUpConfirmScreen'>, 'params'>) {
  const subscription = useGetMobileSubscription(getPrefixForMsisdn(msisdn));
  const { data } = subscription;
  // The subscription may have its own terms, so there is nothing to accept before it is read.
  const terms = data && getTerms({ productTexts: data.texts, termsType: 'mobileServices' });
  const acceptance = useTerms(terms && [terms, paymentAmount]);
  const { isBusy, pay } = usePayInPaymentApp({
    kind: 'top-up',
    msisdn,
    amount: paymentAmount,
    isCorporate: data?.isCorporate === true,
  });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { key: 'top', data: [makeAmountCard(paymentAmount)] },
        ...(data ? [] : [{ data: makeMissingContent(subscription) }]),
      ])}
      listFooter={
        data && makeOrderFooter({ terms, ...acceptance, isPaidInPaymentApp: true, isBusy, onConfirm: pay })
      }
    />
  );
}
