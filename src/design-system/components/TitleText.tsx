import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleTextProps {
  title?: string;
  alignment?: Alignment;
}

export function TitleText({ title, alignment }: TitleTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.title} alignment={alignment}>
        {title}
      </Text>
    </View>
  );
}

export function LoadingTitleText(_: TitleTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.title} widthSize="XL" />
    </View>
  );
}
