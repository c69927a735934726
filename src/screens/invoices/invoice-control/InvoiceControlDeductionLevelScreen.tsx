import { useLayoutEffect } from 'react';
import { useGetUsersInvoiceDetails } from '@/api-client';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingSection } from '@/screens/shared/makeMissingSection';
import { makeDeductionLevelSection } from './makeDeductionContent';

/** The invoice lines behind one level of a deduction. */
export function InvoiceControlDeductionLevelScreen({
  params: { subscriptionId, deductionId, levelId, screenTitle },
  navigation,
}: ScreenProps<'InvoiceControlDeductionLevelScreen'>) {
  const query = useGetUsersInvoiceDetails(subscriptionId, deductionId, levelId);
  useLayoutEffect(() => {
    const title = screenTitle
      ? capitalize(screenTitle)
      : getString('InvoiceControlMonthlyOverviewScreen:screen_title');
    navigation.setOptions({ title });
  }, [navigation, screenTitle]);
  return (
    <LayoutScreen
      layout="default"
      refreshHandlers={[query.refetch]}
      content={makeScreenContent([
        query.data ? makeDeductionLevelSection(query.data) : makeMissingSection(query),
      ])}
    />
  );
}
