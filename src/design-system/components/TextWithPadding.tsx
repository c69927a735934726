import { View } from '../elements/View';
import { useScreenHorizontalPadding } from '../theme/layoutWidths';
import { LoadingText, type LoadingTextProps, Text, type TextProps } from './Text';

/** Text with the screen's own margins, for a place as wide as the window. */
export const TextWithPadding = (props: TextProps) => (
  <View style={{ paddingHorizontal: useScreenHorizontalPadding() }}>
    <Text {...props} />
  </View>
);

export const LoadingTextWithPadding = (props: LoadingTextProps) => (
  <View style={{ paddingHorizontal: useScreenHorizontalPadding() }}>
    <LoadingText {...props} />
  </View>
);
