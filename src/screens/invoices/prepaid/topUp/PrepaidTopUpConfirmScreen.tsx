import { useState } from 'react';
import { useGetMobileSubscription } from '@/api-client';
import { formatKronerAndOre } from '@/core/format/numbers';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makePayButton } from '@/screens/shared/makePayButton';
import { usePaymentAppOrder } from '@/screens/shared/usePaymentAppOrder';

/** The last step before the payment app: what is paid, and on which terms. */
export function PrepaidTopUpConfirmScreen({
  params: { msisdn, paymentAmount },
}: Pick<ScreenProps<'PrepaidTopUpConfirmScreen'>, 'params'>) {
  const { data: subscription, isPending } = useGetMobileSubscription(getPrefixForMsisdn(msisdn));
  const [checked, setChecked] = useState(false);
  const openLink = useLinkOpener();
  const { isBusy, pay } = usePaymentAppOrder({
    order: { type: 'PREPAID_TOPUP', msisdn, amount: paymentAmount },
    category: 'prepaid',
    price: paymentAmount,
    isCorporate: subscription?.isCorporate === true,
  });
  const toggle = () => setChecked((isChecked) => !isChecked);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          type: 'blank',
          key: 'top',
          data: [
            makeScreenStack(
              [
                {
                  blocks: [
                    {
                      type: 'titleText',
                      key: 'price_title',
                      props: { title: getString('prepaid_top_up_amount') },
                    },
                    {
                      type: 'details',
                      key: 'price',
                      props: { details: formatKronerAndOre(paymentAmount) },
                    },
                  ],
                },
              ],
              'amount',
            ),
          ],
        },
      ])}
      listFooter={makeScreenStack(
        [
          {
            onPress: toggle,
            accessibilityRole: 'none',
            blocks: [
              {
                type: 'termsAndConditions',
                key: 'terms_and_conditions',
                // The terms depend on the subscription, so they can't be accepted before it is read.
                isLoading: isPending,
                props: {
                  checked,
                  html: getTerms({ productTexts: subscription?.texts, termsType: 'mobileServices' }),
                  onHTMLLinkPress: openLink,
                  onPress: toggle,
                },
              },
            ],
          },
          {
            blocks: [
              isBusy
                ? { type: 'activityIndicator', key: 'loading', props: { size: 'small' } }
                : makePayButton(pay, !checked || isPending),
            ],
          },
        ],
        'order_service_confirm',
        { canvas: true },
      )}
    />
  );
}
