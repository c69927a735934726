import { type RefObject, useEffect, useState } from 'react';
import type { ViewElement } from '../elements/View';
import type { TriggerPosition } from './getTooltipPlacement';

type Trigger = RefObject<ViewElement | null>;
type Update = (next: (last?: TriggerPosition) => TriggerPosition | undefined) => void;

const readFrame = (trigger: Trigger, update: Update) =>
  trigger.current?.measure((x, y, width, height, pageX, pageY) => {
    const frame = { x, y, width, height, pageX, pageY };
    // An equal frame must not render again: callers may create `tooltip` on each render, which measures again.
    update((last) => (JSON.stringify(last) === JSON.stringify(frame) ? last : frame));
  });

/** For whatever carries a tooltip: `measure` is its `onLayout`. */
export function useMeasureTooltipTriggerPosition(
  tooltip: { remeasurePosition?: boolean } | undefined,
  trigger: Trigger,
) {
  const [triggerPosition, setTriggerPosition] = useState<TriggerPosition>();
  useEffect(() => {
    if (tooltip?.remeasurePosition) readFrame(trigger, setTriggerPosition);
  }, [tooltip, trigger]);
  const measure = () => {
    if (tooltip) readFrame(trigger, setTriggerPosition);
  };
  return { triggerPosition, measure };
}
