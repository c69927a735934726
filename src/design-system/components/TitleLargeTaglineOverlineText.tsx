import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleLargeTaglineOverlineTextProps {
  overline?: string;
  title?: string;
  tagline?: string;
  alignment?: Alignment;
}

export function TitleLargeTaglineOverlineText({
  overline,
  title,
  tagline,
  alignment,
}: TitleLargeTaglineOverlineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.overline} alignment={alignment}>
        {overline}
      </Text>
      <Text {...lines.titleLarge} alignment={alignment}>
        {title}
      </Text>
      <Text {...lines.tagline} alignment={alignment}>
        {tagline}
      </Text>
    </View>
  );
}

export function LoadingTitleLargeTaglineOverlineText(_: TitleLargeTaglineOverlineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.overline} widthSize="L" />
      <LoadingText {...lines.titleLarge} widthSize="S" />
      <LoadingText {...lines.tagline} widthSize="S" />
    </View>
  );
}
