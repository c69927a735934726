import type { FlexStyle } from 'react-native';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type ImageOrIcon, renderImageOrIcon } from './renderImageOrIcon';
import { LoadingText, Text, type TextProps } from './Text';
import { lines, textLayoutStyles } from './textLayout';

export interface TextWithIconProps {
  text?: string;
  textProps?: Omit<TextProps, 'children'>;
  imgTextAlignment?: FlexStyle['justifyContent'];
  icon?: ImageOrIcon;
}

export function TextWithIcon(props: TextWithIconProps) {
  const { text, textProps, imgTextAlignment = 'space-between', icon } = props;
  const { spacing } = useKvadra().theme;
  return (
    <View style={[textLayoutStyles.containerRow, { justifyContent: imgTextAlignment, alignItems: 'center' }]}>
      <View style={{ flexShrink: 1 }}>
        <Text {...lines.description} {...textProps}>
          {text}
        </Text>
      </View>
      {renderImageOrIcon(spacing, icon)}
    </View>
  );
}

export const LoadingTextWithIcon = (_: TextWithIconProps) => <LoadingText {...lines.description} />;
