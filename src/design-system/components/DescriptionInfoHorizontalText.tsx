import { InfoBesideText, LoadingInfoBesideText } from './InfoBesideText';
import type { Alignment } from './Text';
import { lines } from './textLayout';

export interface DescriptionInfoHorizontalTextProps {
  description?: string;
  info?: string;
  alignment?: Alignment;
}

export const DescriptionInfoHorizontalText = ({
  description,
  ...info
}: DescriptionInfoHorizontalTextProps) => (
  <InfoBesideText {...info} text={description} line={lines.description} />
);

export const LoadingDescriptionInfoHorizontalText = ({ alignment }: DescriptionInfoHorizontalTextProps) => (
  <LoadingInfoBesideText alignment={alignment} line={lines.description} />
);
