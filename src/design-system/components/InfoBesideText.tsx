import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type Alignment, LoadingText, Text, type TextLook } from './Text';
import { alignContent, lines, textLayoutStyles } from './textLayout';

interface InfoBesideTextProps {
  text?: string;
  line: TextLook;
  info?: string;
  alignment?: Alignment;
}

function useRow(alignment?: Alignment) {
  const { spacing } = useKvadra().theme;
  return [
    textLayoutStyles.verticalContainer,
    { columnGap: spacing.XS, justifyContent: alignContent(alignment) },
  ];
}

/** A text with the info after it on the same line, as long as there is room. */
export const InfoBesideText = ({ text, line, info, alignment }: InfoBesideTextProps) => (
  <View style={useRow(alignment)}>
    <Text {...line}>{text}</Text>
    <Text {...lines.info}>{info}</Text>
  </View>
);

export const LoadingInfoBesideText = ({ line, alignment }: InfoBesideTextProps) => (
  <View style={useRow(alignment)}>
    <LoadingText {...line} />
    <LoadingText {...lines.info} widthSize="S" />
  </View>
);
