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

export type TooltipGroup = keyof ReturnType<typeof tooltipsGroups$.get>;
export type TooltipName<Group extends TooltipGroup> = keyof ReturnType<typeof tooltipsGroups$.get>[Group];

export function showTooltip<Group extends TooltipGroup>(_group: Group, _name: TooltipName<Group>): void {}
export function hideTooltip<Group extends TooltipGroup>(_group: Group, _name: TooltipName<Group>): void {}
export function hideAllTooltips(_group: TooltipGroup): void {}
