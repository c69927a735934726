import { type FlexStyle, Text as NativeText } from 'react-native';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { useOwnFontScale } from '../theme/system';
import { SkeletonLoading } from './SkeletonLoading';
import { SvgMarkup } from './SvgMarkup';

export interface BrandableButtonProps {
  label?: string;
  labelColor?: string;
  backgroundColor?: string;
  paddingHorizontal?: number;
  paddingVertical?: number;
  minHeight?: number;
  borderRadius?: number;
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  /** The brand's logo. */
  iconSVGXml?: string;
  iconPlacement?: 'left' | 'right';
  /** For a logo that says more than the label. */
  accessibilityLabel?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
}

/** A button in the colours of another brand, the same in light and dark. */
export function BrandableButton(props: BrandableButtonProps) {
  const {
    label,
    labelColor = '#000000',
    backgroundColor = '#FFFFFF',
    iconSVGXml,
    onPress,
    onLongPress,
  } = props;
  const { paddingHorizontal = 0, paddingVertical = 0, minHeight = 0, borderRadius = 0 } = props;
  const { alignItems = 'center', justifyContent, iconPlacement = 'left', disabled } = props;
  const fontSize = 18 * useOwnFontScale();
  const logo = iconSVGXml ? (
    <View aria-hidden style={{ flexShrink: 0, marginTop: paddingVertical / 2 }}>
      <SvgMarkup xml={iconSVGXml} fill={labelColor} />
    </View>
  ) : null;
  return (
    <Pressable
      feedback="fade"
      aria-label={props.accessibilityLabel}
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      onLongPress={onLongPress && (() => onLongPress())}
      style={[
        { flexDirection: 'row', gap: 8, alignItems, justifyContent },
        { backgroundColor, paddingHorizontal, paddingVertical, minHeight, borderRadius },
      ]}
    >
      {iconPlacement === 'left' && logo}
      <NativeText
        style={{
          flexShrink: 1,
          color: labelColor,
          fontFamily: 'sans-serif',
          fontWeight: '500',
          fontSize,
          verticalAlign: 'top',
        }}
      >
        {label}
      </NativeText>
      {iconPlacement === 'right' && logo}
    </Pressable>
  );
}

export const LoadingBrandableButton = ({ minHeight = 0 }: BrandableButtonProps) => (
  <SkeletonLoading type="button" size="MAX" height={minHeight} />
);
