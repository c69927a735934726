import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { pressableText } from '../elements/pressableText';
import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { useKvadra } from '../theme/KvadraProvider';
import { parseRichText } from './parseRichText';
import { type Alignment, LoadingText, Text } from './Text';
import { lines } from './textLayout';

export interface HTMLTextProps {
  html?: string;
  /** Called with the address of a pressed link. Without it links are plain text. */
  linkOpener?: (url: string) => unknown;
  alignment?: Alignment;
  textProps?: NativeTextProps;
}

/** Draws markup from services as text: bold, italic, underlined, lists, paragraphs and links; nothing else. */
export function HTMLText({ html = '', linkOpener, alignment, textProps }: HTMLTextProps) {
  const { colors, fonts } = useKvadra().theme;
  return (
    <Text {...lines.description} alignment={alignment} textProps={textProps}>
      {withKeys(parseRichText(html)).map(({ key, item: { text, bold, italic, underline, href } }) => (
        <NativeText
          key={key}
          {...(href && linkOpener && pressableText(() => linkOpener(href)))}
          style={[
            bold && fonts.bold,
            italic && !bold && fonts.regularItalic,
            underline && { textDecorationLine: 'underline' },
            href !== undefined &&
              linkOpener && { color: colors['text-interactive-primary'], textDecorationLine: 'underline' },
          ]}
        >
          {text}
        </NativeText>
      ))}
    </Text>
  );
}

export function LoadingHTMLText({ alignment }: HTMLTextProps) {
  return (
    <View>
      <LoadingText {...lines.description} widthSize="MAX" alignment={alignment} />
      <LoadingText {...lines.description} widthSize="XL" alignment={alignment} />
    </View>
  );
}
