import { useGetDeductionHistory } from '@/api-client';
import { formatMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { capitalize } from '@/core/format/text';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { getDisplayDate } from '../getDisplayDate';
import { useSubscriptionsWithInvoiceControl } from '../model/useSubscriptionsWithInvoiceControl';
import { useNumberPicker } from '../useNumberPicker';
import { makeAmountCard } from './makeAmountCard';
import { makeIntroduction } from './makeIntroduction';

/** What an employer takes from the salary for a subscription, month by month. */
export function InvoiceControlOverviewScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'InvoiceControlOverviewScreen'>) {
  useNumberPicker('InvoiceControlOverviewScreen', msisdn, 'hasInvoiceControl');
  const control = useSubscriptionsWithInvoiceControl();
  const subscriptionId = control.subscriptions.find((line) =>
    isSameNumber(line.msisdn, msisdn),
  )?.subscriptionId;
  const history = useGetDeductionHistory(subscriptionId);
  const answer = subscriptionId === undefined ? control.answer : history;

  const makeNotFoundCard = () =>
    makeReadErrorCard(undefined, answer.refetch, {
      title: getString('generic_error_could_not_load_data'),
      description: getString('generic_error_item_not_found', { item: formatMsisdn(msisdn ?? '') }),
    });
  const makeCosts = (): ContentItem[] => {
    if (subscriptionId === undefined)
      return makeMissingContent(answer, { isExpected: true, none: makeNotFoundCard });
    if (!history.data?.length)
      return makeMissingContent(answer, {
        none: (say) =>
          makeFeedbackCard(
            say('InvoiceControlOverviewScreen:no_costs_feedback_title'),
            say('InvoiceControlOverviewScreen:no_costs_feedback_description'),
            'info',
          ),
      });
    return history.data.map(({ deductionRunId, invoiceMonth, totalDeductionAmount }) =>
      makeAmountCard(
        String(deductionRunId),
        capitalize(getDisplayDate(invoiceMonth, true)),
        totalDeductionAmount,
        () => navigation.navigate('InvoiceControlMonthlyOverviewScreen', { subscriptionId, deductionRunId }),
      ),
    );
  };

  const settings: ScreenSection = {
    key: 'settings',
    data: [
      {
        type: 'titleTextLarge',
        key: 'settings_section_title',
        props: { title: getString('generic_settings') },
      },
      {
        type: 'linkGroupItem',
        key: 'settings_item_1',
        props: {
          text: getString('InvoiceControlOverviewScreen:settings_section_sms_shortcut'),
          icon: 'RightIcon',
          onPress: () => navigation.navigate('InvoiceControlNotificationSettings'),
        },
      },
    ],
  };
  const costsTitle = getString('InvoiceControlOverviewScreen:costs_section_title');
  return (
    <Screen
      layout="default"
      refreshHandlers={[answer.refetch]}
      content={makeScreenContent([
        makeIntroduction('InvoiceControlOverviewScreen:body'),
        ...(!msisdn || answer.isPending
          ? [{ data: makeLoadingSection('loading', 'large') }]
          : [{ key: 'costs', title: costsTitle, data: makeCosts() }, settings]),
      ])}
    />
  );
}
