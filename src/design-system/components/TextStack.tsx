import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import type { SkeletonSize } from './SkeletonLoading';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

type Line = keyof typeof lines;

interface TextStackProps {
  texts: (readonly [line: Line, text?: string])[];
  alignment?: Alignment;
}

/** Lines of text under each other, as most text styles are made of. */
export const TextStack = ({ texts, alignment }: TextStackProps) => (
  <View style={textLayoutStyles.container}>
    {withKeys(texts).map(({ key, item: [line, text] }) => (
      <Text key={key} {...lines[line]} alignment={alignment}>
        {text}
      </Text>
    ))}
  </View>
);

interface LoadingTextStackProps {
  bars: (readonly [line: Line, width?: SkeletonSize])[];
  disableAnimation?: boolean;
}

export const LoadingTextStack = ({ bars, disableAnimation }: LoadingTextStackProps) => (
  <View style={textLayoutStyles.container}>
    {withKeys(bars).map(({ key, item: [line, width] }) => (
      <LoadingText key={key} {...lines[line]} widthSize={width} disableAnimation={disableAnimation} />
    ))}
  </View>
);
