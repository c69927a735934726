import { type Alignment, LoadingText, Text } from './Text';
import { lines } from './textLayout';

export interface InfoTextProps {
  info?: string;
  alignment?: Alignment;
}

export function InfoText({ info, alignment }: InfoTextProps) {
  return (
    <Text {...lines.info} alignment={alignment}>
      {info}
    </Text>
  );
}

export function LoadingInfoText(_: InfoTextProps) {
  return <LoadingText {...lines.info} widthSize="S" />;
}
