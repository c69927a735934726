import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleLargeTaglineTextProps {
  title?: string;
  tagline?: string;
  alignment?: Alignment;
}

export function TitleLargeTaglineText({ title, tagline, alignment }: TitleLargeTaglineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.titleLarge} alignment={alignment}>
        {title}
      </Text>
      <Text {...lines.tagline} alignment={alignment}>
        {tagline}
      </Text>
    </View>
  );
}

export function LoadingTitleLargeTaglineText(_: TitleLargeTaglineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.titleLarge} widthSize="L" />
      <LoadingText {...lines.tagline} widthSize="S" />
    </View>
  );
}
