import { trackSimOrder } from '@/access/analytics/events';
import { orderReplacementSimCard } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { makeReplaceSimCardContent } from './makeReplaceSimCardContent';
import { useGetSimReplacementPrice } from './useGetSimReplacementPrice';
import { useReplaceSimCardDataSource } from './useReplaceSimCardDataSource';

export function ReplaceSimCardScreen({
  params: { msisdn, newSimSupport },
}: Pick<ScreenProps<'ReplaceSimCardScreen'>, 'params'>) {
  const analyticsService = useAnalyticsService();
  const fee = useGetSimReplacementPrice({ msisdn, newSimSupport });
  const source = useReplaceSimCardDataSource(msisdn);
  const { customer, isCorporate, simName, terms } = source.data;
  const acceptance = useTerms(terms && !fee.isLoading ? [terms, fee.price] : undefined);
  // After an error the customer skips this screen and goes back to the choice of the card's form.
  const { isBusy, run } = useChange(`SIM card of ${msisdn}`, invalidatedBySubscriptionChange, {
    closesItself: true,
  });

  const order = () =>
    run({
      send: () =>
        orderReplacementSimCard(getPrefixForMsisdn(msisdn), {
          simCardForm: newSimSupport,
          msisdnForSimCard: msisdn,
          addressType: 'RESIDENCE',
        }),
      describeSuccess: ({ receiptId }) => {
        const name = simName ?? getString('sim_info_not_found');
        trackSimOrder({ analyticsService, price: fee.price ?? -1, name, isCorporate, orderId: receiptId });
        return {
          description: getString('sim_order_success_default_description'),
          orderAnalytics: { order_category: 'mobile_sim', order_type: 'change' },
        };
      },
      describeFailure: (error) => ({
        title: failureOf(error).httpMessage ?? getString('generic_error'),
      }),
    });

  return (
    <Screen
      layout="default"
      refreshHandlers={[
        source.refetchHandsets,
        source.refetchUserSubscription,
        source.refetchUserIds,
        fee.refetch,
      ]}
      content={makeReplaceSimCardContent({
        msisdn,
        newSimSupport,
        customer,
        isLoading: source.isLoading,
        feeRow: fee.makeSimReplPriceBlock(),
        problem: fee.problem,
      })}
      listFooter={
        source.error
          ? makeReadErrorCard(source.error, source.refetchUserSubscription)
          : makeOrderFooter({
              terms: terms ?? '',
              areTermsLoading: source.isLoading,
              ...acceptance,
              isBusy,
              isDisabled: !fee.isSettled,
              onConfirm: order,
            })
      }
    />
  );
}
