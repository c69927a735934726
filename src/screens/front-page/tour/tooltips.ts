import { atLoginEnd } from '@/core/atLoginEnd';
import { valueHolder } from '@/core/ValueHolder';

/** The groups of tooltips, each with the one that is visible, if any. */
export const tooltipsGroups$ = valueHolder({
  frontpageOnboarding: {
    usage: false,
    actions: false,
    overview: false,
    settings: false,
    swipe: false,
    segments: false,
  },
});

/** Turns true when the tooltips have to measure their anchors again. */
export const showOnboardingTooltips$ = valueHolder(false);
atLoginEnd(() => {
  hideAllTooltips('frontpageOnboarding');
  showOnboardingTooltips$.set(false);
});

type Groups = ReturnType<typeof tooltipsGroups$.get>;
export type TooltipGroup = keyof Groups;
export type TooltipName<Group extends TooltipGroup> = keyof Groups[Group];

function update<Group extends TooltipGroup>(group: Group, flags: Partial<Record<string, boolean>>): void {
  const groups = tooltipsGroups$.get();
  tooltipsGroups$.set({ ...groups, [group]: { ...groups[group], ...flags } });
}

const allHidden = (group: TooltipGroup) =>
  Object.fromEntries(Object.keys(tooltipsGroups$.get()[group]).map((name) => [name, false]));

/** Shows one tooltip of the group, and no other. */
export function showTooltip<Group extends TooltipGroup>(group: Group, name: TooltipName<Group>): void {
  update(group, { ...allHidden(group), [name]: true });
}

export function hideTooltip<Group extends TooltipGroup>(group: Group, name: TooltipName<Group>): void {
  update(group, { [name]: false });
}

export const hideAllTooltips = (group: TooltipGroup): void => update(group, allHidden(group));
