import { valueHolder } from '@/core/ValueHolder';
import type { TooltipProps } from '@/design-system/components/Tooltip';

/** The scroll distance from which the first screens of the tabs show a shadow under their header. */
export const HEADER_SHADOW_SCROLL_THRESHOLD = 50;

/** What screens tell the headers that stand above them. */
export const isHeaderShadowVisiblePersonalOverview$ = valueHolder(false);
export const isHeaderShadowVisibleGlenvoScreen$ = valueHolder(false);
export const onboardingTooltipSettings$ = valueHolder<TooltipProps | undefined>(undefined);
