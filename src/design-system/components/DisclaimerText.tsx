import { View } from '../elements/View';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface DisclaimerTextProps {
  text?: string;
  alignment?: Alignment;
}

export function DisclaimerText({ text, alignment }: DisclaimerTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.info} alignment={alignment}>
        {text}
      </Text>
    </View>
  );
}

export function LoadingDisclaimerText(_: DisclaimerTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.info} />
    </View>
  );
}
