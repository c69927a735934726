import { AnimatedView } from '../elements/AnimatedView';
import { Pressable } from '../elements/Pressable';
import { useKvadra } from '../theme/KvadraProvider';
import { type SwitchProps, switchLook } from './switchLook';

const width = 51;
const height = 32;
const gap = 2;
const thumbSize = height - 2 * gap;

/** A browser has no switch of its own: this one is drawn like a phone's. */
export function Switch({ value, disabled, onValueChange, inRow }: SwitchProps) {
  const { colors, radii } = useKvadra().theme;
  const look = switchLook(disabled);
  return (
    <Pressable
      feedback="none"
      {...(!inRow && {
        role: 'switch',
        'aria-checked': value,
        disabled,
        onPress: () => onValueChange?.(!value),
      })}
      style={{ borderRadius: radii.Max }}
    >
      <AnimatedView
        transition={{ of: ['backgroundColor'], ms: 200 }}
        style={{
          width,
          height,
          padding: gap,
          borderRadius: radii.Max,
          backgroundColor: colors[value ? look.on : look.off],
          // White on nearly white can't be told apart without a line.
          boxShadow: value || disabled ? undefined : `inset 0 0 0 1px ${colors['fg-neutral-tertiary']}`,
        }}
      >
        <AnimatedView
          transition={{ of: ['transform'], ms: 200 }}
          style={{
            width: thumbSize,
            height: thumbSize,
            borderRadius: radii.Max,
            backgroundColor: colors[look.thumb],
            boxShadow: '0 2px 6px rgba(0, 11, 46, 0.25)',
            transform: [{ translateX: value ? width - height : 0 }],
          }}
        />
      </AnimatedView>
    </Pressable>
  );
}
