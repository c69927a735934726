import { useRef } from 'react';
import { Button, type NamedButtonProps } from './Button';

export interface HeaderButtonProps extends NamedButtonProps {
  onPress: () => void;
}

/** A tap's click comes within this time of the release, in ms. */
const clickAfter = 500;

/** A button of the navigation header. It acts when the finger lifts, wherever it has slid to. */
export function HeaderButton({ onPress, ...props }: HeaderButtonProps) {
  const touch = useRef({ isDown: false, endedAt: Number.NEGATIVE_INFINITY });
  return (
    <Button
      {...props}
      onPressIn={() => {
        touch.current.isDown = true;
      }}
      onPressOut={(event) => {
        // The click that a browser makes of a touch would press what `onPress` has uncovered.
        event.preventDefault();
        touch.current = { isDown: false, endedAt: performance.now() };
        onPress();
      }}
      onPress={() => {
        // For a tap, `onPressOut` acts, before or after this. Only a screen reader calls nothing but `onPress`.
        const { isDown, endedAt } = touch.current;
        if (!isDown && performance.now() - endedAt > clickAfter) onPress();
      }}
    />
  );
}
