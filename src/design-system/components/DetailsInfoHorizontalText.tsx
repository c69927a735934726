import { InfoBesideText, LoadingInfoBesideText } from './InfoBesideText';
import type { Alignment } from './Text';
import { lines } from './textLayout';

export interface DetailsInfoHorizontalTextProps {
  details?: string;
  info?: string;
  alignment?: Alignment;
}

export const DetailsInfoHorizontalText = ({ details, ...info }: DetailsInfoHorizontalTextProps) => (
  <InfoBesideText {...info} text={details} line={lines.details} />
);

export const LoadingDetailsInfoHorizontalText = ({ alignment }: DetailsInfoHorizontalTextProps) => (
  <LoadingInfoBesideText alignment={alignment} line={lines.details} />
);
