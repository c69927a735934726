import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { LoadingText, Text } from './Text';
import { TitleAboveDescription, type TitleDescriptionTextProps } from './TitleDescriptionText';
import { lines, textLayoutStyles } from './textLayout';

export interface TitleDescriptionInfoTextProps extends TitleDescriptionTextProps {
  info?: string;
}

export function TitleDescriptionInfoText({ info, ...props }: TitleDescriptionInfoTextProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={textLayoutStyles.container}>
      <TitleAboveDescription {...props} />
      <View style={{ marginTop: spacing.XS }} />
      <Text {...lines.info} alignment={props.alignment}>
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
