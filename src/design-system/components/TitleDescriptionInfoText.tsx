import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type Alignment, LoadingText, Text } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleDescriptionInfoTextProps {
  title?: string;
  description?: string;
  info?: string;
  alignment?: Alignment;
  /** Cuts the description after so many lines. */
  maxLines?: number;
  disableAnimation?: boolean;
}

export function TitleDescriptionInfoText(props: TitleDescriptionInfoTextProps) {
  const { title, description, info, alignment, maxLines } = props;
  const { spacing } = useKvadra().theme;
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
      <View style={{ marginTop: spacing.XS }} />
      <Text {...lines.info} alignment={alignment}>
        {info}
      </Text>
    </View>
  );
}

export function LoadingTitleDescriptionInfoText(props: TitleDescriptionInfoTextProps) {
  const { spacing } = useKvadra().theme;
  const { alignment, disableAnimation } = props;
  const bar = { alignment, disableAnimation };
  return (
    <View style={textLayoutStyles.container}>
      <LoadingText {...lines.title} {...bar} />
      <LoadingText {...lines.description} {...bar} widthSize="XL" />
      <View style={{ marginTop: spacing.XS }} />
      <LoadingText {...lines.info} {...bar} widthSize="S" />
    </View>
  );
}
