import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';

export interface CheckboxProps {
  checked?: boolean;
  /** Partly selected. */
  intermediate?: boolean;
  error?: boolean;
  disabled?: boolean;
  /** Without it the box only shows its state. */
  onPress?: () => void;
}

export const checkedState = ({ checked, intermediate }: CheckboxProps) =>
  intermediate ? 'mixed' : Boolean(checked);

export function Checkbox(props: CheckboxProps) {
  const { checked, intermediate, error, disabled, onPress } = props;
  const { colors, radii } = useKvadra().theme;
  const enabled = disabled ? 'bg-interactive-primary_disabled' : 'bg-interactive-primary';
  const color = colors[error ? 'bg-interactive-primary_critical' : enabled];
  const mark = checked ? 'SuccessIcon' : intermediate && 'MinusIcon';
  return (
    <Pressable
      feedback="fade"
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      {...(onPress && { role: 'checkbox', 'aria-checked': checkedState(props) })}
      style={[
        { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
        { borderWidth: 1.5, borderColor: color, borderRadius: radii['2XS'] },
        mark ? { backgroundColor: color } : undefined,
      ]}
    >
      {mark ? (
        <View aria-hidden style={{ width: 24, height: 24, margin: -4 }}>
          <UIIcon
            name={mark}
            size="M"
            fill={colors[error ? 'fg-netural-primary_twinwhite' : 'fg-neutral-primary_inverted']}
          />
        </View>
      ) : null}
    </Pressable>
  );
}
