import { getString, type TextKey } from '@/core/texts/getString';
import type { TooltipProps } from '@/design-system/components/Tooltip';
import { hideTooltip, showOnboardingTooltips$, showTooltip, type TooltipName } from './tooltips';

type StepName = TooltipName<'frontpageOnboarding'>;
export type Tour = Partial<Record<StepName, TooltipProps>>;

type Step = Pick<TooltipProps, 'placement' | 'alignment'> & {
  name: StepName;
  title: TextKey;
  description: TextKey;
};

/** In the order of the tour. */
const steps: Step[] = [
  {
    name: 'usage',
    title: 'PersonalOverviewScreen:tooltip_1_title',
    description: 'PersonalOverviewScreen:tooltip_1_description',
    placement: 'bottom',
  },
  {
    name: 'actions',
    title: 'PersonalOverviewScreen:tooltip_2_title',
    description: 'PersonalOverviewScreen:tooltip_2_description',
    placement: 'top',
  },
  {
    name: 'overview',
    title: 'PersonalOverviewScreen:tooltip_3_title',
    description: 'PersonalOverviewScreen:tooltip_3_description',
    placement: 'top',
    alignment: 'end',
  },
  {
    name: 'settings',
    title: 'PersonalOverviewScreen:tooltip_4_title',
    description: 'PersonalOverviewScreen:tooltip_4_description',
    placement: 'bottom',
    alignment: 'end',
  },
  {
    name: 'swipe',
    title: 'PersonalOverviewScreen:tooltip_5_title',
    description: 'PersonalOverviewScreen:tooltip_5_description',
    placement: 'bottom',
  },
  {
    name: 'segments',
    title: 'PersonalOverviewScreen:tooltip_6_title',
    description: 'PersonalOverviewScreen:tooltip_6_description',
    placement: 'bottom',
  },
];

interface TourOptions {
  /** Whether a press on the card in view opens its subscription. */
  hasOverview: boolean;
  hasSeveralCards: boolean;
  hasSeveralSegments: boolean;
  visible: Record<StepName, boolean>;
  /** Beneath another page the tour waits: its steps would cover that one. */
  isPageInView: boolean;
  remeasurePosition: boolean;
}

/** The tooltips of the guided tour, without the steps that have nothing to point at. */
export function makeTour(options: TourOptions): Tour {
  const { hasOverview, hasSeveralCards, hasSeveralSegments, visible, isPageInView, remeasurePosition } =
    options;
  const isPresent = { overview: hasOverview, swipe: hasSeveralCards, segments: hasSeveralSegments };
  const present = steps.filter(
    ({ name }) => !(name in isPresent) || isPresent[name as keyof typeof isPresent],
  );

  const makeTooltip = ({ name, title, description, ...place }: Step, index: number): TooltipProps => {
    const next = present[index + 1]?.name;
    const close = () => {
      hideTooltip('frontpageOnboarding', name);
      showOnboardingTooltips$.set(false);
    };
    return {
      ...place,
      type: 'rich',
      showBackdrop: true,
      remeasurePosition,
      title: getString(title),
      description: getString(description),
      // The tooltip has closed itself by then.
      button: next
        ? { label: getString('generic_next'), onPress: () => showTooltip('frontpageOnboarding', next) }
        : { label: getString('generic_done'), onPress: close },
      onDismiss: close,
      stepIndicator: { step: index + 1, total: present.length },
      isVisible: isPageInView && visible[name],
    };
  };
  return Object.fromEntries(present.map((step, index) => [step.name, makeTooltip(step, index)]));
}
