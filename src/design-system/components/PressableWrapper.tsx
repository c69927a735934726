import { Pressable } from '../elements/Pressable';
import type { PressableProps } from '../elements/press';

export interface PressableWrapperProps extends PressableProps {
  /** Told when a finger goes down and up, for what changes beside the wrapper. */
  setIsPressed?: (isPressed: boolean) => void;
}

/** Dims while pressed; without `onPress` it is a plain box. */
export function PressableWrapper({ setIsPressed, onPressIn, onPressOut, ...props }: PressableWrapperProps) {
  if (!props.onPress) return <Pressable {...props} onLongPress={undefined} />;
  return (
    <Pressable
      feedback="fade"
      {...props}
      onPressIn={(event) => {
        setIsPressed?.(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setIsPressed?.(false);
        onPressOut?.(event);
      }}
    />
  );
}
