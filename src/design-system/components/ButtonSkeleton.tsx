import type { Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { Pressable } from '../elements/Pressable';
import type { PressableProps } from '../elements/press';
import { View, type ViewElement } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { buttonColors, buttonSizes } from './buttonLooks';
import type { SkeletonSize } from './SkeletonLoading';
import { Text } from './Text';
import type { TooltipProps } from './Tooltip';

export interface ButtonProps {
  label?: string;
  type?: 'primary' | 'secondary' | 'tertiary';
  size?: 'XS' | 'S' | 'M' | 'L';
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  icon?: UIIconName;
  iconPlacement?: 'left' | 'right';
  /** For a tertiary button on a standout background. */
  inverted?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  tooltip?: TooltipProps;
  /** The width of the skeleton. */
  widthSize?: SkeletonSize;
}

/** `type` must be given: without one, the label has the inverted colour, which most backgrounds hide. */
export interface NamedButtonProps extends ButtonProps {
  type: ButtonProps['type'];
}

export interface ButtonSkeletonProps extends ButtonProps {
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  onPressIn?: () => void;
  onPressOut?: PressableProps['onPressOut'];
  /** For a button that shows and hides something. */
  'aria-expanded'?: boolean;
  ref?: Ref<ViewElement>;
}

/** A button without its frame: label, icon and what they do. */
export function ButtonSkeleton(props: ButtonSkeletonProps) {
  const { label, type, size = 'M', disabled = false, icon, iconPlacement = 'right', inverted } = props;
  const { onPress, onLongPress, onPressIn, onPressOut, containerStyle, onLayout, ref } = props;
  const { colors } = useKvadra().theme;
  const look = buttonSizes[size];
  const color = buttonColors({ type, disabled, inverted }).label;
  const drawnIcon = icon && (
    <View aria-hidden style={{ flexShrink: 0 }}>
      <UIIcon name={icon} size={look.icon} fill={colors[color]} />
    </View>
  );

  return (
    <Pressable
      ref={ref}
      onLayout={onLayout}
      disabled={disabled}
      // Actions take no arguments, so they mustn't get the press event.
      onPress={onPress && (() => onPress())}
      onLongPress={onLongPress && (() => onLongPress())}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      feedback={onLongPress ? 'hold' : 'button'}
      aria-label={props.accessibilityLabel ?? label}
      aria-expanded={props['aria-expanded']}
      accessibilityHint={props.accessibilityHint}
      style={[
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
        containerStyle,
      ]}
    >
      {iconPlacement === 'left' && drawnIcon}
      {label ? (
        <View style={{ flexShrink: 1, marginHorizontal: look.labelMargin }}>
          <Text size={look.text} weight="Bold" color={color} alignment="center">
            {label}
          </Text>
        </View>
      ) : null}
      {iconPlacement === 'right' && drawnIcon}
    </Pressable>
  );
}
