import { useGetUsersInvoiceDetails } from '@/api-client';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeDeductionLevelSection } from './makeDeductionContent';

/** The invoice lines behind one level of a deduction. */
export function InvoiceControlDeductionLevelScreen({
  params: { subscriptionId, deductionId, levelId, screenTitle },
}: Pick<ScreenProps<'InvoiceControlDeductionLevelScreen'>, 'params'>) {
  const query = useGetUsersInvoiceDetails(subscriptionId, deductionId, levelId);
  useTitle(
    screenTitle ? capitalize(screenTitle) : getString('InvoiceControlMonthlyOverviewScreen:screen_title'),
  );
  return (
    <LayoutScreen
      layout="default"
      refreshHandlers={[query.refetch]}
      content={makeScreenContent([
        query.data
          ? makeDeductionLevelSection(query.data)
          : { data: makeMissingContent(query, { spinnerSize: 'large' }) },
      ])}
    />
  );
}
