import { useRef } from 'react';
import type { ViewElement } from '../elements/View';
import { Tooltip, type TooltipProps, useMeasureTooltipTriggerPosition } from './Tooltip';

/** Makes a component point at itself: spread `trigger` on its outermost view, and draw `bubble` next to it. */
export function useTooltip(tooltip?: TooltipProps) {
  const ref = useRef<ViewElement>(null);
  const { triggerPosition, measure } = useMeasureTooltipTriggerPosition(tooltip, ref);
  return {
    trigger: { ref, onLayout: tooltip && measure },
    bubble: tooltip && triggerPosition && <Tooltip {...tooltip} triggerPosition={triggerPosition} />,
  };
}
