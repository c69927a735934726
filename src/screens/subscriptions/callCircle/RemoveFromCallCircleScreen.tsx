import { trackCallCircleAction } from '@/access/analytics/events';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/useChange';
import { changeCallCircle } from '../model/changeCallCircle';
import { subscriptionServices } from '../model/subscriptionServices';

/** Asks before a number leaves the call circle. */
export function RemoveFromCallCircleScreen({
  params: { msisdn, numberToRemove },
}: Pick<ScreenProps<'RemoveFromCallCircleScreen'>, 'params'>) {
  const analyticsService = useAnalyticsService();
  const { isBusy, run } = useChange(subscriptionServices);

  const remove = () =>
    run({
      send: () => changeCallCircle(msisdn, { remove: numberToRemove, otherRefusal: 'generic_error_message' }),
      onSuccess: () => {
        trackCallCircleAction('call_circle_remove', analyticsService, 'removed from circle');
        return { title: getString('generic_done') };
      },
      onFailure: () => ({ nextScreen: 'popToTop' }),
    });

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
                      key: 'title',
                      props: { title: getString('prepaid_call_circle_remove_screen_topcard_title') },
                    },
                    { type: 'detailsText', key: 'number', props: { details: formatMsisdn(numberToRemove) } },
                  ],
                },
              ],
              'top_card',
            ),
            isBusy && { type: 'activityIndicator', key: 'removing', props: { size: 'small' } },
          ],
        },
      ])}
      stickyFooter={{
        type: 'button',
        key: 'confirm_button',
        props: {
          type: 'primary',
          label: getString('call_circle_delete_contact_confirm_button'),
          disabled: isBusy,
          onPress: remove,
        },
      }}
    />
  );
}
