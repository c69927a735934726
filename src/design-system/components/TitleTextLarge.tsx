import { type Alignment, LoadingText, Text } from './Text';
import { lines } from './textLayout';

export interface TitleTextLargeProps {
  title?: string;
  alignment?: Alignment;
}

export function TitleTextLarge({ title, alignment }: TitleTextLargeProps) {
  return (
    <Text {...lines.titleLarge} alignment={alignment} accessibilityRole="header">
      {title}
    </Text>
  );
}

export function LoadingTitleTextLarge(_: TitleTextLargeProps) {
  return <LoadingText {...lines.titleLarge} widthSize="XL" />;
}
