import { Modal, StyleSheet, useWindowDimensions } from 'react-native';
import { getString } from '@/core/texts/getString';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { shadowStyle } from '../theme/shadows';
import { useFontScale } from '../theme/system';
import { Text } from './Text';

export interface Anchor {
  right: number;
  bottom: number;
}

interface QuickActionMenuProps {
  actions: { key: string; label: string; disabled?: boolean; onPress?: () => void }[];
  /** The corner under which the menu hangs. Closed without one. */
  anchor?: Anchor;
  onClose: () => void;
}

const width = 200;
const lineHeight = 26;

/** The actions that have no room in the row. */
export function QuickActionMenu({ actions, anchor, onClose }: QuickActionMenuProps) {
  const { colors, radii, shadow, spacing } = useKvadra().theme;
  const fontScale = useFontScale();
  const page = useWindowDimensions();
  if (!anchor || !actions.length) return null;
  const height = 2 * spacing.S + actions.length * (2 * spacing.S + lineHeight * fontScale);
  const within = (place: number, end: number) => Math.max(spacing.S, Math.min(place, end - spacing.S));
  return (
    <Modal transparent statusBarTranslucent visible animationType="none" onRequestClose={onClose}>
      <Pressable
        feedback="none"
        aria-label={getString('generic_close')}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View
        style={[
          {
            position: 'absolute',
            top: within(anchor.bottom, page.height - height),
            left: within(anchor.right - width, page.width - width),
            width,
            paddingVertical: spacing.S,
            borderRadius: radii.S,
            backgroundColor: colors['bg-neutral-secondary'],
          },
          shadowStyle(shadow.notPressed.M),
        ]}
      >
        {actions.map(({ key, label, disabled, onPress }) => (
          <Pressable
            key={`quick_action_${key}`}
            feedback="fade"
            disabled={disabled}
            onPress={() => {
              onClose();
              onPress?.();
            }}
            style={{ paddingVertical: spacing.S, paddingLeft: spacing.L, paddingRight: spacing.M }}
          >
            <Text color={disabled ? 'text-interactive-primary_disabled' : undefined}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}
