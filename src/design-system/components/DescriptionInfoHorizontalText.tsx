import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type Alignment, LoadingText, Text } from './Text';
import { alignContent, lines, textLayoutStyles } from './textLayout';

export interface DescriptionInfoHorizontalTextProps {
  description?: string;
  info?: string;
  alignment?: Alignment;
}

export function DescriptionInfoHorizontalText(props: DescriptionInfoHorizontalTextProps) {
  const { description, info, alignment } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View
      style={[
        textLayoutStyles.verticalContainer,
        { columnGap: spacing.XS, justifyContent: alignContent(alignment) },
      ]}
    >
      <Text {...lines.description}>{description}</Text>
      <Text {...lines.info}>{info}</Text>
    </View>
  );
}

export function LoadingDescriptionInfoHorizontalText({ alignment }: DescriptionInfoHorizontalTextProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View
      style={[
        textLayoutStyles.verticalContainer,
        { columnGap: spacing.XS, justifyContent: alignContent(alignment) },
      ]}
    >
      <LoadingText {...lines.description} />
      <LoadingText {...lines.info} widthSize="S" />
    </View>
  );
}
