import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleTaglineTextProps {
  title?: string;
  tagline?: string;
  alignment?: Alignment;
  disableAnimation?: boolean;
}

export function TitleTaglineText({ title, tagline, alignment }: TitleTaglineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.title} alignment={alignment}>
        {title}
      </Text>
      <Text {...lines.tagline} alignment={alignment}>
        {tagline}
      </Text>
    </View>
  );
}

export function LoadingTitleTaglineText({ disableAnimation }: TitleTaglineTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.title} widthSize="L" disableAnimation={disableAnimation} />
      <LoadingText {...lines.tagline} widthSize="S" disableAnimation={disableAnimation} />
    </View>
  );
}
