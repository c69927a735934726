import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface DetailsTextProps {
  details?: string;
  alignment?: Alignment;
}

export function DetailsText({ details, alignment }: DetailsTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.details} alignment={alignment}>
        {details}
      </Text>
    </View>
  );
}

export function LoadingDetailsText(_: DetailsTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.details} />
    </View>
  );
}
