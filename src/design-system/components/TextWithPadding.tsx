import type { ReactElement } from 'react';
import { View } from '../elements/View';
import { useScreenHorizontalPadding } from '../theme/layoutWidths';
import { LoadingText, type LoadingTextProps, Text, type TextProps } from './Text';

const TextWithPaddingSkeleton = ({ children }: { children: ReactElement }) => (
  <View style={{ paddingHorizontal: useScreenHorizontalPadding() }}>{children}</View>
);

/** Text with the screen's own margins, for a place as wide as the window. */
export const TextWithPadding = (props: TextProps) => (
  <TextWithPaddingSkeleton>
    <Text {...props} />
  </TextWithPaddingSkeleton>
);

export const LoadingTextWithPadding = (props: LoadingTextProps) => (
  <TextWithPaddingSkeleton>
    <LoadingText {...props} />
  </TextWithPaddingSkeleton>
);
