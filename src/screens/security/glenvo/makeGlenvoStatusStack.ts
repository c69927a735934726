import { getString } from '@/core/texts/getString';
import type { KvadraTheme } from '@/design-system/theme/KvadraProvider';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, OptionalItem, PropsOf, StackItem, StackSlot } from '@/framework/content/types';
import type { GlenvoActions, SecurityStatusInfo } from '../model/status/getStatusInfo';
import { statusToFillColorMap, statusToIconMap } from '../model/status/securityStatusMaps';
import type { SecuritySetupStep } from './setupSteps';

interface SetupCard {
  lukamo: SecuritySetupStep;
  dossmar: SecuritySetupStep;
  isLoading: boolean;
  actions: GlenvoActions;
  theme: KvadraTheme;
  onDismiss: () => void;
}

const makeStepSlot = (
  key: string,
  title: string,
  { state, tagline, action, icon, level }: SecuritySetupStep,
  { actions, theme }: SetupCard,
): StackSlot => {
  const looks: { [State in typeof state]?: Partial<PropsOf<'circleIcon'>> } = {
    remaining: {},
    unread: { interactiveIcon: 'RefreshIcon' },
  };
  return {
    onPress: state === 'unread' ? actions.onRetry : action && actions[action],
    blocks: [
      {
        type: 'circleIcon',
        key,
        isLoading: state === 'reading' || undefined,
        props: {
          icon: 'LockOutlineClosedIcon',
          title,
          tagline: getString(tagline),
          isInteractive: true,
          ...(looks[state] ?? {
            interactiveIcon: icon,
            interactiveIconFill: theme.colors[statusToFillColorMap[level]],
          }),
        },
      },
    ],
  };
};

/** Shows which services are left to activate. A service whose state is unknown isn't counted. */
export function makeSetupCard(card: SetupCard): StackItem {
  const { lukamo, dossmar, isLoading, onDismiss } = card;
  const known = [lukamo, dossmar].filter(({ level }) => level !== 'neutral');
  const part = known.filter(({ state }) => state === 'activated').length;
  const whole = known.length;
  return makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleTaglineText',
            key: 'title_tagline',
            separatorSize: 'M',
            props: {
              title: getString('SecurityScreen:onboarding_card_title'),
              tagline: getString('SecurityScreen:onboarding_card_tagline'),
            },
          },
          {
            type: 'progressIndicator',
            key: 'progress',
            props: { variant: 'default', progress: isLoading ? 0 : part / whole },
          },
          {
            ...makeText(
              'steps_progress',
              getString('SecurityScreen:onboarding_card_progress__format', { part, whole }),
            ),
            // While a step is being read, the count is incomplete.
            isLoading: [lukamo, dossmar].some(({ state }) => state === 'reading') || undefined,
          },
        ],
      },
      makeStepSlot('lukamo_slot', getString('lukamo_product_name_title'), lukamo, card),
      makeStepSlot('dossmar_slot', getString('nuvel_pluss_info_dossmar_description'), dossmar, card),
    ],
    'glenvo_setup_card',
    { shadow: 'S', onDismiss, isLoading },
  );
}

/** The block at the top of the security tab: how safe the customer is, and what to do about it. */
export function makeGlenvoStatusStack(
  { status, statusText, isLoading, detailsText, action }: SecurityStatusInfo,
  setupCard: OptionalItem,
  { colors }: KvadraTheme,
): StackItem {
  const pale = isLoading ? 'text-neutral-tertiary' : undefined;
  const blocks: ContentItem[] = [
    {
      type: 'standaloneUIIcon',
      key: 'status_icon',
      props: { icon: statusToIconMap[status], size: '2XL', fill: colors[statusToFillColorMap[status]] },
    },
    {
      type: 'text',
      key: 'overline',
      isLoading: false,
      separatorSize: 'XS',
      props: {
        type: 'Text',
        size: 'S',
        weight: 'Light',
        color: pale ?? 'text-neutral-secondary',
        children: getString('generic_securityStatus'),
      },
    },
    {
      type: 'text',
      key: 'display',
      isLoading: false,
      separatorSize: detailsText ? 'XS' : 'M',
      props: {
        type: 'Display',
        size: 'XS',
        color: pale ?? 'text-neutral-primary',
        children: statusText,
      },
    },
  ];
  if (detailsText) {
    blocks.push({
      type: 'text',
      key: 'details',
      isLoading: false,
      separatorSize: 'M',
      props: {
        size: 'S',
        weight: 'Light',
        color: pale ?? 'text-neutral-primary',
        children: detailsText,
      },
    });
  }
  if (action) {
    blocks.push({
      type: 'filledButtonBlock',
      key: 'thebutton',
      isLoading: false,
      props: { secondaryTitle: action.label, secondaryOnPress: action.onPress },
    });
  }
  return makeScreenStack([{ blocks: [...blocks, setupCard] }], 'glenvo_security_status_stack', {
    fullWidthCanvas: true,
    isLoading,
    state: status,
  });
}
