import type { ReactNode } from 'react';
import {
  type AccessibilityRole,
  Text as NativeText,
  type TextProps as NativeTextProps,
  PixelRatio,
  type Role,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { pressableText } from '../elements/pressableText';
import { type Fonts, fonts, type TextSize, type TextSizeFamily, textSizes } from '../theme/fonts';
import { useKvadra } from '../theme/KvadraProvider';
import { useOwnFontScale } from '../theme/system';
import type { ColorToken } from '../theme/tokens';
import { SkeletonLoading, type SkeletonSize } from './SkeletonLoading';

export type TextType = 'Text' | 'Link' | 'Title' | 'Display';
export type TextWeight = 'Light' | 'Normal' | 'Medium' | 'Bold' | 'ExtraBoldSlanted' | 'Italic';
export type Alignment = 'left' | 'center' | 'right';

/** What text and skeleton of one line have in common. */
export interface TextLook {
  type?: TextType;
  size?: TextSize;
  weight?: TextWeight;
  color?: ColorToken | 'transparent';
}

export interface TextProps extends TextLook {
  alignment?: Alignment;
  /** Takes the place of the system's font scale. */
  scale?: number;
  enhancement?: StyleProp<TextStyle>;
  onPress?: () => void;
  accessibilityRole?: AccessibilityRole;
  /** Wins over everything else. */
  textProps?: NativeTextProps;
  children?: ReactNode;
}

const plain = {
  Light: 'light',
  Bold: 'bold',
  ExtraBoldSlanted: 'bold',
  Italic: 'italic',
  Medium: 'medium',
} as const;
const faces: Record<
  TextType,
  { family: TextSizeFamily; byWeight: Partial<Record<TextWeight, keyof Fonts>> }
> = {
  Text: { family: 'text', byWeight: plain },
  Link: { family: 'text', byWeight: plain },
  Title: {
    family: 'title',
    byWeight: { Bold: 'bold', ExtraBoldSlanted: 'heavy', Italic: 'regularItalic', Medium: 'medium' },
  },
  Display: {
    family: 'display',
    byWeight: {
      Light: 'heavy',
      Normal: 'heavy',
      Medium: 'heavy',
      Bold: 'heavy',
      ExtraBoldSlanted: 'heavy',
      Italic: 'heavy',
    },
  },
};

/** For browsers: only long words, which a line may be too short for. */
const hyphenation = { hyphens: 'auto', hyphenateLimitChars: '13 5 5' } as TextStyle;

/**
 * Room for the tail of a “g” and the ring of an “Å”, which reach out of lines as low as these: phones cut off what lies
 * outside the text, and even in this room unless it is whole pixels.
 */
function aroundDisplay(fontSize: number): TextStyle {
  const room = PixelRatio.roundToNearestPixel(fontSize / 6);
  return { paddingVertical: room, marginVertical: -room };
}

export function getTextStyle({ type = 'Text', size = 'M', weight }: TextLook) {
  // Fetched content, such as the shop's, may name a type that doesn't exist.
  const { family, byWeight } = faces[type] ?? { family: 'text', byWeight: {} };
  const face = byWeight[weight ?? (type === 'Link' ? 'Bold' : 'Normal')] ?? 'regular';
  return { face: fonts[face], measure: textSizes[family][size] };
}

export function Text(props: TextProps) {
  const { type, color = 'text-neutral-primary', alignment, scale, enhancement, textProps, children } = props;
  const { onPress, accessibilityRole } = props;
  const { colors } = useKvadra().theme;
  const ownScale = useOwnFontScale();
  const { face, measure } = getTextStyle(props);
  const factor = scale || ownScale;
  const shownColor = type === 'Link' ? 'text-interactive-primary' : color;
  // The screen's own title, in its header, is the first level.
  const spoken =
    accessibilityRole === 'header' ? { role: 'heading', 'aria-level': 2 } : { role: accessibilityRole };

  return (
    <NativeText
      textBreakStrategy="simple"
      android_hyphenationFrequency="normal"
      allowFontScaling={!scale}
      {...(onPress && pressableText(onPress))}
      {...(accessibilityRole && (spoken as { role: Role }))}
      style={[
        hyphenation,
        face,
        // The platform's own family has this name on every platform.
        face.fontFamily === 'normal' && { fontFamily: 'System' },
        { fontSize: measure.fontSize * factor, lineHeight: measure.lineHeight * factor },
        type === 'Display' && [
          { width: '100%' },
          // Phones enlarge the text by themselves, but not this room.
          aroundDisplay(measure.fontSize * (scale || ownScale * PixelRatio.getFontScale())),
        ],
        // Otherwise an empty text is as high as a line on phones.
        !children && children !== 0 && { height: 0 },
        enhancement,
        alignment && { textAlign: alignment },
        shownColor === 'transparent'
          ? { color: 'transparent', opacity: 0 }
          : { color: colors[shownColor], opacity: 1 },
      ]}
      {...textProps}
    >
      {children}
    </NativeText>
  );
}

export interface LoadingTextProps extends TextLook {
  widthSize?: SkeletonSize;
  alignment?: Alignment;
  disableAnimation?: boolean;
}

/** A bar that takes, with the margins of every skeleton, the height of the line it stands for. */
export function LoadingText({ widthSize = 'M', alignment, disableAnimation, ...look }: LoadingTextProps) {
  const { spacing } = useKvadra().theme;
  return (
    <SkeletonLoading
      type="rectangle"
      size={widthSize}
      height={getTextStyle(look).measure.lineHeight - 2 * spacing['2XS']}
      alignment={alignment}
      disableAnimation={disableAnimation}
    />
  );
}
