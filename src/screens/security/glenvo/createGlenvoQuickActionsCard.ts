import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import type { GlenvoScreenActions } from './useActionDelegateGlenvo';

type Actions = Pick<GlenvoScreenActions, 'openLukamoOverview' | 'openDossmarOverview' | 'openZorurirScreen'>;

/** Buttons that open the three services of Glenvo. */
export const createGlenvoQuickActionsCard = (actions: Actions): ContentItem =>
  makeScreenStack(
    [
      {
        hideSeparatorLine: true,
        blocks: [
          {
            type: 'titleTagline',
            key: 'ulmeno_quick_actions_card_header',
            props: {
              title: getString('SecurityScreen:ulmeno_card_title'),
              tagline: getString('SecurityScreen:ulmeno_card_tagline'),
              isInteractive: false,
            },
          },
        ],
      },
      {
        blocks: [
          {
            type: 'quickActionGroup',
            key: 'ulmeno_quick_actions_card_quick_actions',
            props: {
              content: [
                {
                  key: 'ulmeno_action_lukamo',
                  label: getString('nuvel_pluss_info_lukamo_description'),
                  icon: 'LockOutlineClosedIcon',
                  onPress: actions.openLukamoOverview,
                },
                {
                  key: 'ulmeno_action_dossmar',
                  label: getString('GlenvoOverviewScreen:dossmar_action_label'),
                  icon: 'CreditCardIcon',
                  onPress: actions.openDossmarOverview,
                },
                {
                  key: 'ulmeno_action_zovoreruvavuroruv',
                  label: getString('nuvel_pluss_info_zorurir_description'),
                  icon: 'DocumentIcon',
                  onPress: () => actions.openZorurirScreen(),
                },
              ],
            },
          },
        ],
      },
    ],
    'ulmeno_quick_actions_card',
  );
