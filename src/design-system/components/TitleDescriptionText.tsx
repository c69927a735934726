import { View } from '../elements/View';
import { type Alignment, Text } from './Text';
import { LoadingTextStack } from './TextStack';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleDescriptionTextProps {
  title?: string;
  description?: string;
  alignment?: Alignment;
  /** Cuts the description after so many lines. */
  maxLines?: number;
  disableAnimation?: boolean;
}

export const TitleAboveDescription = (props: TitleDescriptionTextProps) => {
  const { title, description, alignment, maxLines } = props;
  return (
    <>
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
    </>
  );
};

export const TitleDescriptionText = (props: TitleDescriptionTextProps) => (
  <View style={textLayoutStyles.container}>
    <TitleAboveDescription {...props} />
  </View>
);

export const LoadingTitleDescriptionText = ({ disableAnimation }: TitleDescriptionTextProps) => (
  <LoadingTextStack disableAnimation={disableAnimation} bars={[['title', 'L'], ['description']]} />
);
