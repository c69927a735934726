import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleDescriptionTextProps {
  title?: string;
  description?: string;
  alignment?: Alignment;
  /** Cuts the description after so many lines. */
  maxLines?: number;
  disableAnimation?: boolean;
}

export function TitleDescriptionText(props: TitleDescriptionTextProps) {
  const { title, description, alignment, maxLines } = props;
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.title} alignment={alignment}>
        {title}
      </Text>
      <View>
        <Text
          {...lines.description}
          alignment={alignment}
          textProps={{ numberOfLines: maxLines, ellipsizeMode: 'tail' }}
        >
          {description}
        </Text>
      </View>
    </View>
  );
}

export function LoadingTitleDescriptionText({ disableAnimation }: TitleDescriptionTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.title} widthSize="L" disableAnimation={disableAnimation} />
      <LoadingText {...lines.description} disableAnimation={disableAnimation} />
    </View>
  );
}
