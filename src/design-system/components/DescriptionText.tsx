import { View } from '../elements/View';
import { type Alignment, LoadingText, Text, type TextWeight } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface DescriptionTextProps {
  description?: string;
  alignment?: Alignment;
  weight?: TextWeight;
}

export function DescriptionText({ description, alignment, weight }: DescriptionTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.description} weight={weight} alignment={alignment}>
        {description}
      </Text>
    </View>
  );
}

export function LoadingDescriptionText(_: DescriptionTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.description} />
    </View>
  );
}
