import type { ImageOrIcon } from './renderImageOrIcon';
import { LoadingText } from './Text';
import { TextWithIcon } from './TextWithIcon';
import { lines } from './textLayout';

export interface DetailsIconTextProps {
  details?: string;
  icon?: ImageOrIcon;
}

export const DetailsIconText = ({ details, icon }: DetailsIconTextProps) => (
  <TextWithIcon text={details} textProps={{ weight: 'Bold' }} icon={icon} />
);

export const LoadingDetailsIconText = (_: DetailsIconTextProps) => <LoadingText {...lines.description} />;
