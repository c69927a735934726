import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleTaglinesTextProps {
  title?: string;
  taglines: string[];
  alignment?: Alignment;
}

export function TitleTaglinesText({ title, taglines, alignment }: TitleTaglinesTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.title} alignment={alignment}>
        {title}
      </Text>
      {withKeys(taglines).map(({ key, item: tagline }) => (
        <Text key={key} {...lines.tagline} alignment={alignment}>
          {tagline}
        </Text>
      ))}
    </View>
  );
}

export function LoadingTitleTaglinesText({ taglines }: TitleTaglinesTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.title} widthSize="L" />
      {withKeys(taglines).map(({ key }) => (
        <LoadingText key={key} {...lines.tagline} widthSize="S" />
      ))}
    </View>
  );
}
