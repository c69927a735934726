import { useLayoutEffect } from 'react';
import { useGetDeductionDetail } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { getDisplayDate } from '../getDisplayDate';
import { makeDeductionSections } from './makeDeductionContent';
import { makeIntroduction } from './makeIntroduction';

/** What an employer takes from the salary for one month of a subscription. */
export function InvoiceControlMonthlyOverviewScreen({
  params: { subscriptionId, deductionRunId },
  navigation,
}: ScreenProps<'InvoiceControlMonthlyOverviewScreen'>) {
  const query = useGetDeductionDetail(subscriptionId, deductionRunId);
  const invoiceMonth = query.data?.invoiceMonth;
  const month = invoiceMonth && getDisplayDate(invoiceMonth);
  const deduction = { subscriptionId, deductionId: deductionRunId };

  useLayoutEffect(() => {
    if (month)
      navigation.setOptions({
        title: getString('InvoiceControlMonthlyOverviewScreen:screen_title__format', { month }),
      });
  }, [navigation, month]);

  const openLevel = (levelId: number) =>
    navigation.navigate('InvoiceControlDeductionLevelScreen', {
      ...deduction,
      levelId,
      screenTitle: invoiceMonth ? getDisplayDate(invoiceMonth, true) : '',
    });
  return (
    <Screen
      layout="default"
      refreshHandlers={[query.refetch]}
      content={makeScreenContent([
        makeIntroduction('InvoiceControlMonthlyOverviewScreen:body'),
        ...(query.data
          ? makeDeductionSections(query.data, month, openLevel, () =>
              navigation.navigate('CostDistributionRulesScreen', deduction),
            )
          : [{ data: makeMissingContent(query, { spinnerSize: 'large' }) }]),
      ])}
    />
  );
}
