import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface SubtitleTextProps {
  title?: string;
  alignment?: Alignment;
}

export function SubtitleText({ title, alignment }: SubtitleTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.subtitle} alignment={alignment}>
        {title}
      </Text>
    </View>
  );
}

export function LoadingSubtitleText(_: SubtitleTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.subtitle} />
    </View>
  );
}
