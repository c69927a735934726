import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedView } from '../elements/AnimatedView';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import type { TextSize } from '../theme/fonts';
import { useKvadra } from '../theme/KvadraProvider';
import { SkeletonLoading } from './SkeletonLoading';
import { Text } from './Text';

/** What every kind of link takes. */
export interface LinkProps {
  text: string;
  /** "S" also makes the gap between text and icon narrower. */
  size?: TextSize;
  icon?: UIIconName;
  iconPlacement?: 'left' | 'right';
  onPress?: () => void;
  /** The link's opacity while it is pressed. */
  onPressOpacity?: number;
  disabled?: boolean;
}

interface LinkWrapperProps extends Omit<LinkProps, 'text'> {
  style?: StyleProp<ViewStyle>;
}

const row = { flexDirection: 'row', alignItems: 'center' } as const;

const disabledIcon = 'fg-interactive-tertiary_disabled';
const linkColor = (isActive: boolean) =>
  isActive ? 'text-interactive-primary_hover' : 'text-interactive-primary';

/** Draws an icon beside the link's text, and moves the two a little apart while the link is pressed. */
export function AnimatedLinkWrapper(
  props: LinkWrapperProps & { children: (isActive: boolean) => ReactElement },
) {
  const { children, onPress, size, icon, iconPlacement = 'right', style, onPressOpacity, disabled } = props;
  const { colors, spacing } = useKvadra().theme;
  return (
    <Pressable
      role="link"
      feedback="none"
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      style={({ pressed }) => [row, style, pressed && { opacity: onPressOpacity ?? 1 }]}
    >
      {({ pressed, hovered }) => {
        const isActive = !disabled && (pressed || hovered);
        const content = children(isActive);
        if (!icon) return content;
        const drawnIcon = (
          <View>
            <UIIcon name={icon} size="M" fill={colors[disabled ? disabledIcon : linkColor(isActive)]} />
          </View>
        );
        const [first, second] = iconPlacement === 'left' ? [drawnIcon, content] : [content, drawnIcon];
        return (
          <>
            {first}
            <View style={{ width: size === 'S' ? spacing.XS : spacing.S }} />
            <AnimatedView
              // A wider gap instead could change the text's line breaks during the press.
              style={[
                iconPlacement === 'left' && { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
                { transform: [{ translateX: isActive ? spacing.XS : 0 }] },
              ]}
              transition={{ of: ['transform'], ms: 200 }}
            >
              {second}
            </AnimatedView>
          </>
        );
      }}
    </Pressable>
  );
}

export function LinkText(props: Pick<LinkProps, 'text' | 'size' | 'disabled'> & { isActive: boolean }) {
  const { text, size, disabled, isActive } = props;
  return (
    <Text size={size} color={disabled ? 'text-interactive-tertiary_disabled' : linkColor(isActive)}>
      {text}
    </Text>
  );
}

export function LoadingLinkWrapper(props: LinkWrapperProps & { children: ReactElement }) {
  const { children, size, icon, iconPlacement = 'right', style } = props;
  const { spacing } = useKvadra().theme;
  const circle = <SkeletonLoading type="circle" size="2XS" />;
  const gap = <View style={{ width: size === 'S' ? spacing.XS : spacing.S }} />;
  return (
    <View style={[row, style]}>
      {icon && iconPlacement === 'left' && circle}
      {icon && iconPlacement === 'left' && gap}
      {children}
      {icon && iconPlacement === 'right' && gap}
      {icon && iconPlacement === 'right' && circle}
    </View>
  );
}
