import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface DescriptionInfoTextProps {
  description?: string;
  info: string | string[];
  alignment?: Alignment;
}

const listOf = (info: string | string[]) => (Array.isArray(info) ? info : [info]);

export function DescriptionInfoText({ description, info, alignment }: DescriptionInfoTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <Text {...lines.description} alignment={alignment}>
        {description}
      </Text>
      {withKeys(listOf(info)).map(({ key, item: line }) => (
        <Text key={key} {...lines.info} alignment={alignment}>
          {line}
        </Text>
      ))}
    </View>
  );
}

export function LoadingDescriptionInfoText({ info }: DescriptionInfoTextProps) {
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.description} />
      {withKeys(listOf(info)).map(({ key }) => (
        <LoadingText key={key} {...lines.info} widthSize="S" />
      ))}
    </View>
  );
}
