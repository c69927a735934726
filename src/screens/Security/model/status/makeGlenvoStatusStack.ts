import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { KvadraTheme } from '@/design-system/theme/KvadraProvider';
import type { ContentItem, OptionalItem, StackItem, StackSlot } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { SecurityStatusInfo } from './getStatusInfo';
import { statusToFillColorMap, statusToIconMap } from './securityStatusMaps';
import type { SecuritySetupStep } from './setupSteps';

interface SetupSteps {
  lukamo: SecuritySetupStep;
  dossmar: SecuritySetupStep;
}

const stepSlot = (key: string, title: string, icon: UIIconName, step: SecuritySetupStep): StackSlot => {
  const { action, activated, ...look } = step;
  return {
    onPress: action,
    blocks: [{ type: 'circleIcon', key, props: { ...look, icon, title, isInteractive: true } }],
  };
};

/** The card that leads through what is left to activate. */
export function makeSetupCard(
  { lukamo, dossmar }: SetupSteps,
  isLoading: boolean,
  onDismiss: () => void,
): StackItem {
  const steps = [lukamo, dossmar];
  const part = steps.filter(({ activated }) => activated).length;
  const whole = steps.length;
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
            type: 'descriptionText',
            key: 'steps_progress',
            props: {
              description: getString('SecurityScreen:onboarding_card_progress__format', { part, whole }),
            },
          },
        ],
      },
      stepSlot('lukamo_slot', getString('lukamo_product_name_title'), 'LockOutlineClosedIcon', lukamo),
      stepSlot(
        'dossmar_slot',
        getString('nuvel_pluss_info_dossmar_description'),
        'LockOutlineClosedIcon',
        dossmar,
      ),
    ],
    'glenvo_setup_card',
    { shadow: 'S', onDismiss, isLoading },
  );
}

/** The block that heads the security tab: how safe the customer is, and what to do about it. */
export function makeGlenvoStatusStack(
  { status, statusText, detailsText, action }: SecurityStatusInfo,
  setupCard: OptionalItem,
  isLoading: boolean,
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
        ...{ type: 'Text', size: 'S', weight: 'Light', color: pale ?? 'text-neutral-secondary' },
        children: getString('generic_securityStatus'),
      },
    },
    {
      type: 'text',
      key: 'display',
      isLoading: false,
      separatorSize: 'XS',
      props: { type: 'Display', size: 'XS', color: pale ?? 'text-neutral-primary', children: statusText },
    },
  ];
  if (detailsText) {
    blocks.push({
      type: 'text',
      key: 'details',
      isLoading: false,
      separatorSize: 'M',
      props: { size: 'S', weight: 'Light', color: pale ?? 'text-neutral-primary', children: detailsText },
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
