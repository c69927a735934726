import type { StyleProp, ViewStyle } from 'react-native';
import { type Elements, View } from '../elements/View';
import { useFontScale } from '../theme/system';
import { getTextStyle, type TextLook } from './Text';
import { lines } from './textLayout';

interface BesideFirstLineProps {
  /** The look of the text beside it. */
  line?: TextLook;
  style?: StyleProp<ViewStyle>;
  children: Elements;
}

/** Keeps an icon level with the first line of the text beside it, however large the text is set. */
export function BesideFirstLine({ line = lines.description, style, children }: BesideFirstLineProps) {
  const minHeight = getTextStyle(line).measure.lineHeight * useFontScale();
  return (
    <View style={[{ alignSelf: 'flex-start', minHeight, justifyContent: 'center' }, style]}>{children}</View>
  );
}
