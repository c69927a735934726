import { trackCallCircleAction } from '@/access/analytics/events';
import { formatMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeButton, makeCard, makeSpinner } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { changeCallCircle } from './changeCallCircle';
import { updateCallCircleOptimistically } from './updateCallCircleOptimistically';

function useRemoveFromCallCircleScreenDataSource(msisdn: string, numberToRemove: string) {
  const analyticsService = useAnalyticsService();
  const { isBusy, run } = useChange(`call circle of ${msisdn}`, invalidatedBySubscriptionChange);

  const removeNumber = () =>
    run({
      send: () => changeCallCircle(msisdn, { remove: numberToRemove, otherRefusal: 'generic_error_message' }),
      followUp: (queryClient) =>
        updateCallCircleOptimistically(queryClient, msisdn, (numbers) =>
          numbers.filter((entry) => !isSameNumber(entry.msisdn, numberToRemove)),
        ),
      describeSuccess: () => {
        trackCallCircleAction('call_circle_remove', analyticsService, 'removed from circle');
        return { title: getString('generic_done') };
      },
      describeFailure: () => ({ nextScreen: 'popToTop' }),
    });
  return { isBusy, removeNumber };
}

/** Asks before a number leaves the call circle. */
export function RemoveFromCallCircleScreen({
  params: { msisdn, numberToRemove },
}: Pick<ScreenProps<'RemoveFromCallCircleScreen'>, 'params'>) {
  const { isBusy, removeNumber } = useRemoveFromCallCircleScreenDataSource(msisdn, numberToRemove);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'top',
          data: [
            makeCard('top_card', [
              {
                type: 'titleText',
                key: 'title',
                props: { title: getString('prepaid_call_circle_remove_screen_topcard_title') },
              },
              { type: 'detailsText', key: 'number', props: { details: formatMsisdn(numberToRemove) } },
            ]),
            isBusy && makeSpinner('removing'),
          ],
        },
      ])}
      stickyFooter={makeButton('confirm_button', {
        label: getString('call_circle_delete_contact_confirm_button'),
        disabled: isBusy,
        onPress: removeNumber,
      })}
    />
  );
}
