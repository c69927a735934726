import type { StyleProp, ViewStyle } from 'react-native';
import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { useNameInCard } from './CardTitle';

interface DismissButtonProps {
  background: ColorToken;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const side = 20;

/** The small round cross that takes a block away. */
export function DismissButton({ background, onPress, style }: DismissButtonProps) {
  const { colors, radii } = useKvadra().theme;
  return (
    <Pressable
      feedback="fade"
      aria-label={useNameInCard(getString('generic_close'))}
      onPress={onPress && (() => onPress())}
      style={[
        { width: side, height: side, borderRadius: radii.L, backgroundColor: colors[background] },
        { alignItems: 'center', justifyContent: 'center' },
        style,
      ]}
    >
      <UIIcon name="RemoveIcon" size="S" fill={colors['fg-neutral-secondary']} />
    </Pressable>
  );
}
