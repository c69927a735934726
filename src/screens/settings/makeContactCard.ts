import type { QueryState } from '@/core/cache/freshness';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { describeNone } from '@/screens/shared/reading/checkNone';

export type ContactChannel = 'email' | 'sms';

interface ContactCard {
  channel: ContactChannel;
  /** The address or number as it is shown. */
  detail?: string;
  answer: QueryState;
  newsletter: { isOn: boolean; toggle: () => void; isDisabled: boolean };
  onChange: () => void;
}

/** The customer's e-mail address or phone number, with a switch for its newsletters. */
export function makeContactCard({ channel, detail, answer, newsletter, onChange }: ContactCard): StackItem {
  return makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'switchItem',
            key: `${channel}Switch`,
            props: {
              description: getString(`generic_${channel}`),
              info: getString('settings_newsletter_card_tagline'),
              selected: newsletter.isOn,
              disabled: !detail || newsletter.isDisabled,
              onPress: newsletter.toggle,
            },
          },
        ],
      },
      {
        blocks: [
          {
            type: 'detailsGhostButtonBlock',
            key: `${channel}Detail`,
            props: {
              detailsText: detail || describeNone(answer, (say) => say('missing_information')),
              buttonTitle: getString(detail ? 'generic_change' : 'generic_add'),
              onPress: onChange,
            },
          },
        ],
      },
    ],
    `${channel}Card`,
  );
}
