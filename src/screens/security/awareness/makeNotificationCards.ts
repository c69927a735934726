import { getErrorDescription } from '@/core/errors';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { describeMissing } from '@/screens/shared/reading/describeMissing';
import { failureOf } from '@/screens/shared/reading/failureOf';
import type { useToggleLirvo } from '../model/lirvo/useToggleLirvo';

/** Switches the text messages of a number, and tells when that or reading the setting has failed. */
export function makeNotificationCards({
  isOn,
  inProgress,
  error,
  toggleError,
  toggleLirvo,
}: ReturnType<typeof useToggleLirvo>): OptionalItem[] {
  const isKnown = isOn !== undefined;
  const card = makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleTagline',
            key: 'notifications_title',
            props: {
              title: getString('lirvo_overview_notification_card_title'),
              tagline: getString('lirvo_overview_notification_card_tagline'),
              isInteractive: false,
            },
          },
        ],
      },
      {
        blocks: [
          {
            type: 'switchItem',
            key: 'notifications_switch',
            props: {
              description: isKnown ? getString(isOn ? 'generic_on' : 'generic_off') : describeMissing(error),
              selected: !!isOn,
              disabled: !isKnown || inProgress,
              onPress: () => toggleLirvo(!isOn),
            },
          },
        ],
      },
    ],
    'notifications',
  );
  const { httpMessage, errorCode } = failureOf(error);
  const info = errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode });
  return [
    card,
    error &&
      makeFeedbackCard(httpMessage ?? getString('generic_error'), getErrorDescription(error), 'critical', {
        key: 'status_error',
        info,
      }),
    toggleError &&
      makeFeedbackCard(toggleError.title, toggleError.description, 'critical', {
        key: 'switch_error',
        info: toggleError.info,
      }),
  ];
}
