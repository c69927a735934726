import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import type { Color, ColorToken } from '@/design-system/theme/tokens';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { statusToFillColorMap } from '../model/status/securityStatusMaps';
import type { SecurityRecord, SecurityRecords } from '../model/status/useSecurityRecords';
import { getDossmarSetupStatus, getLukamoSetupStatus, type SecuritySetupStep } from './setupSteps';

type OnboardingStep = Pick<SecuritySetupStep, 'state' | 'tagline' | 'level' | 'icon' | 'action'> & {
  titleIcon: UIIconName;
  title: TextKey;
};

const activated = { state: 'activated', level: 'success', icon: 'SuccessCircleOutlineIcon' } as const;

/** In the introduction, what an answer leaves out counts as activated. */
const assume = <Answer>(record: SecurityRecord<Answer>, missing: Answer): SecurityRecord<Answer> => ({
  ...record,
  data: record.data && { ...missing, ...record.data },
});

/** The steps of the activation and their states, in the order in which the customer completes them. */
export const makeOnboardingSteps = ({
  monitoring,
  consent,
}: Omit<SecurityRecords, 'alerts'>): OnboardingStep[] => [
  {
    ...activated,
    titleIcon: 'CartIcon',
    title: 'GlenvoOnboarding:item_order_title',
    tagline: 'GlenvoOnboarding:item_order_tagline',
  },
  {
    ...activated,
    titleIcon: 'SecurityOnOutlineIcon',
    title: 'GlenvoOnboarding:item_sikkerhetssenter_title',
    tagline: 'GlenvoOnboarding:item_sikkerhetssenter_tagline',
  },
  {
    ...getLukamoSetupStatus(assume(monitoring, { hasAssets: true })),
    titleIcon: 'LockOutlineClosedIcon',
    title: 'lukamo_product_name_title',
  },
  {
    ...getDossmarSetupStatus(assume(consent, { active: true })),
    titleIcon: 'CreditCardIcon',
    title: 'nuvel_pluss_info_dossmar_description',
  },
];

export const makeOnboardingStatusStack = (
  steps: OnboardingStep[],
  colors: Record<ColorToken, Color>,
): StackItem =>
  makeScreenStack(
    steps.map(({ titleIcon, title, tagline, state, level, icon }) => ({
      blocks: [
        {
          type: 'circleIcon',
          key: title,
          isLoading: state === 'reading',
          props: {
            icon: titleIcon,
            title: getString(title),
            tagline: getString(tagline),
            isInteractive: true,
            interactiveIcon: icon,
            interactiveIconFill: colors[statusToFillColorMap[level]],
          },
        },
      ],
    })),
    'onboarding_status_stack',
  );
