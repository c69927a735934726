import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type Alignment, LoadingText, Text } from './Text';
import { alignContent, lines, textLayoutStyles } from './textLayout';

export interface DetailsInfoHorizontalTextProps {
  details?: string;
  info?: string;
  alignment?: Alignment;
}

export function DetailsInfoHorizontalText(props: DetailsInfoHorizontalTextProps) {
  const { details, info, alignment } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View
      style={[
        textLayoutStyles.verticalContainer,
        { columnGap: spacing.XS, justifyContent: alignContent(alignment) },
      ]}
    >
      <Text {...lines.details}>{details}</Text>
      <Text {...lines.info}>{info}</Text>
    </View>
  );
}

export function LoadingDetailsInfoHorizontalText({ alignment }: DetailsInfoHorizontalTextProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View
      style={[
        textLayoutStyles.verticalContainer,
        { columnGap: spacing.XS, justifyContent: alignContent(alignment) },
      ]}
    >
      <LoadingText {...lines.details} />
      <LoadingText {...lines.info} widthSize="S" />
    </View>
  );
}
