export type TooltipPlacement = 'top' | 'bottom' | 'left' | 'right';
export type TooltipAlignment = 'start' | 'center' | 'end';

/** Where the trigger stands: `x` and `y` in the box that also holds the tooltip, `pageX` and `pageY` in the window. */
export type TriggerPosition = Partial<Record<'x' | 'y' | 'width' | 'height' | 'pageX' | 'pageY', number>>;

export interface BubbleSize {
  width: number;
  height: number;
}

/** The part of the window that no system bar or cut-out covers. */
export type Room = Record<'top' | 'left' | 'bottom' | 'right', number>;

const arrowBase = 13;
const halfArrow = arrowBase / 2;

/** Top left corner of the bubble in the window, its arrow included. */
export function getTooltipPlacement(
  placement: TooltipPlacement | '',
  alignment: TooltipAlignment,
  trigger: TriggerPosition,
  bubble: Partial<BubbleSize>,
  margin: number,
): { top: number; left: number } {
  const { width = 0, height = 0, pageX = 0, pageY = 0 } = trigger;
  const { width: bubbleWidth = 0, height: bubbleHeight = 0 } = bubble;

  if (placement === 'top' || placement === 'bottom') {
    const middle = pageX + width / 2;
    const lefts = {
      start: middle - arrowBase,
      center: middle - bubbleWidth / 2,
      end: middle - bubbleWidth + arrowBase + (placement === 'bottom' ? margin / 2 : 0),
    };
    return {
      top: placement === 'top' ? pageY - bubbleHeight - margin : pageY + height + halfArrow - margin,
      left: lefts[alignment] ?? lefts.center,
    };
  }
  const tops = {
    start: pageY - margin,
    center: pageY - bubbleHeight / 2 + arrowBase - margin,
    end: pageY - bubbleHeight + height + margin,
  };
  return {
    top: tops[alignment] ?? tops.center,
    left: placement === 'left' ? pageX - bubbleWidth - halfArrow : pageX + width + halfArrow,
  };
}

/** Moves a bubble whose trigger lies at an edge, or beyond it, to where all of it can be read and pressed. */
export const keepInRoom = (
  { top, left }: { top: number; left: number },
  { width, height }: BubbleSize,
  room: Room,
) => ({
  top: Math.max(room.top, Math.min(top, room.bottom - height)),
  left: Math.max(room.left, Math.min(left, room.right - width)),
});
