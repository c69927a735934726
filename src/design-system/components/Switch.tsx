import { Switch as NativeSwitch } from 'react-native';
import { useKvadra } from '../theme/KvadraProvider';
import { type SwitchProps, switchLook } from './switchLook';

/** The phone's own switch. It shows what its owner passes, also after a flip. */
export function Switch({ value, disabled, onValueChange, inRow }: SwitchProps) {
  const { colors } = useKvadra().theme;
  const { off, on, thumb } = switchLook(disabled);
  return (
    <NativeSwitch
      role="switch"
      aria-checked={value}
      aria-disabled={disabled}
      value={value}
      disabled={disabled}
      onValueChange={onValueChange}
      trackColor={{ false: colors[off], true: colors[on] }}
      thumbColor={colors[thumb]}
      ios_backgroundColor={colors[off]}
      importantForAccessibility={inRow ? 'no' : 'auto'}
    />
  );
}
