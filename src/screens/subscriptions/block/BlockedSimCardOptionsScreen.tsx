import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { ScreenProps } from '@/framework/navigation/types';

interface Option {
  key: string;
  icon: UIIconName;
  title: TextKey;
  tagline: TextKey;
  onPress: () => void;
}

const makeOptionCard = ({ key, icon, title, tagline, onPress }: Option) =>
  makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'circleIcon',
            key: `${key}_tack`,
            props: { isInteractive: true, icon, title: getString(title), tagline: getString(tagline) },
          },
        ],
      },
    ],
    `card_${key}`,
    { onPress },
  );

/** What can be done with a blocked SIM card. */
export function BlockedSimCardOptionsScreen({ params, navigation }: ScreenProps<'BlockedSimCardOptions'>) {
  const { msisdn, simMsisdn } = params;
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          type: 'blank',
          data: [
            {
              type: 'titleText',
              key: 'title',
              props: { title: getString('sim_blocked_resolve_description') },
            },
          ],
        },
        {
          type: 'title',
          title: getString('sim_blocked_resolve_options'),
          data: [
            makeOptionCard({
              key: 'unblock_sim',
              icon: 'LockOutlineOpenIcon',
              title: 'sim_unblock_title',
              tagline: 'sim_blocked_resolve_unblock',
              onPress: () => navigation.navigate('UnblockSimCardScreen', { msisdn, simMsisdn, codeInit: '' }),
            }),
            makeOptionCard({
              key: 'order_new_sim',
              icon: 'RecycleIcon',
              title: 'sim_replace_title',
              tagline: 'sim_blocked_resolve_replace',
              onPress: () => navigation.navigate('ChooseSimCardTypeReplace', { msisdn, simMsisdn }),
            }),
          ],
        },
      ])}
    />
  );
}
