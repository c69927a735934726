import type { ImageOrIcon } from './renderImageOrIcon';
import { LoadingText } from './Text';
import { TextWithIcon } from './TextWithIcon';
import { lines } from './textLayout';

export interface DescriptionIconTextProps {
  description?: string;
  icon?: ImageOrIcon;
}

export const DescriptionIconText = ({ description, icon }: DescriptionIconTextProps) => (
  <TextWithIcon text={description} textProps={{ weight: 'Light' }} icon={icon} />
);

export const LoadingDescriptionIconText = (_: DescriptionIconTextProps) => (
  <LoadingText {...lines.description} />
);
