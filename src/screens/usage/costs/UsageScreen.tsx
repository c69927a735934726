import { useGetMobileSubscription } from '@/api-client';
import { formatDate, getCurrentDate } from '@/core/dates';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { totalCostModel, useTrafficCosts } from '../model/costs/useTotalCosts';
import { useUsageRecurringAndOtherScreenData } from '../model/costs/useUsageRecurringAndOtherScreenData';
import { makeUsageContent } from './makeUsageContent';

function useUsageScreenData(msisdn: string) {
  const { isCorporate, isPrepaid } = useGetMobileSubscription(getPrefixForMsisdn(msisdn)).data ?? {};
  const traffic = useTrafficCosts(msisdn);
  const fixed = useUsageRecurringAndOtherScreenData(msisdn);
  return { isPrepaid, isCorporate, traffic, fixed, total: totalCostModel(traffic, fixed) };
}

/** What a subscription costs this month. */
export function UsageScreen({ params: { msisdn }, navigation }: ScreenProps<'UsageScreen'>) {
  const { isPrepaid, ...costs } = useUsageScreenData(msisdn);

  return (
    <Screen
      layout="default"
      refreshHandlers={[costs.total.refetch]}
      content={makeScreenContent(
        makeUsageContent({
          monthName: formatDate(getCurrentDate(), {
            format: { day: undefined, month: 'long', year: undefined },
          }),
          ...costs,
          shortcuts: [
            {
              title: getString('device_usage_viewtitle'),
              onPress: () => navigation.navigate('DeviceDataUsageListScreen', { msisdn }),
            },
            {
              title: getString('invoice_monthly_summary_title'),
              onPress: () => navigation.navigate('InvoiceOverviewScreen'),
            },
            isPrepaid && {
              title: getString('generic_history'),
              onPress: () => navigation.navigate('PrepaidHistoryScreen', { msisdn }),
            },
          ],
          onOpen: (place) => navigation.navigate(place, { msisdn }),
        }),
      )}
    />
  );
}
