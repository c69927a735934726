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
    <View style={[textLayoutStyles.verticalContainer, { justifyContent: alignContent(alignment) }]}>
      <Text {...lines.details}>{details}</Text>
      <View style={{ width: spacing.XS }} />
      <Text {...lines.info}>{info}</Text>
    </View>
  );
}

export function LoadingDetailsInfoHorizontalText({ alignment }: DetailsInfoHorizontalTextProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={[textLayoutStyles.verticalContainer, { justifyContent: alignContent(alignment) }]}>
      <LoadingText {...lines.details} />
      <View style={{ width: spacing.XS }} />
      <LoadingText {...lines.info} widthSize="S" />
    </View>
  );
}
