import { AnimatedView } from '../elements/AnimatedView';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';

interface RadioState {
  selected: boolean;
  disabled?: boolean;
  error?: boolean;
}

export interface RadioButtonProps extends RadioState {
  onPress?: () => void;
}

const radius = { held: 4, selected: 5, none: 0 };
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** The circle and its dot, which changes while the row is pressed. */
export function RadioMark({ selected, disabled, error, isHeld }: RadioState & { isHeld: boolean }) {
  const { colors } = useKvadra().theme;
  const atRest = selected ? 'selected' : 'none';
  const dotRadius = radius[isHeld && !disabled ? 'held' : atRest];
  const greyed = disabled && 'bg-interactive-primary_disabled';
  const ring = error ? 'border-interactive-primary_critical' : greyed || 'border-interactive-primary';
  const dot = error ? 'fg-critical-primary' : (selected && greyed) || 'fg-interactive-primary';
  return (
    <View style={[centred, { width: 24, height: 24 }]}>
      <View
        style={[
          centred,
          { width: 20, height: 20, borderRadius: 10, borderWidth: 1.5, borderColor: colors[ring] },
        ]}
      >
        <AnimatedView
          transition={{ of: ['transform'], ms: 200 }}
          style={{
            width: 2 * radius.selected,
            height: 2 * radius.selected,
            borderRadius: radius.selected,
            backgroundColor: colors[dot],
            transform: [{ scale: dotRadius / radius.selected }],
          }}
        />
      </View>
    </View>
  );
}

export function RadioButton({ onPress, ...state }: RadioButtonProps) {
  return (
    <Pressable
      feedback="none"
      role="radio"
      aria-checked={state.selected}
      disabled={state.disabled}
      onPress={() => onPress?.()}
    >
      {({ pressed }) => <RadioMark {...state} isHeld={pressed} />}
    </Pressable>
  );
}
