import { type InteractiveIconProps, InteractiveIconRightLayout } from './InteractiveIconRightLayout';
import { TitleTaglineText } from './TitleTaglineText';
import { TitleText } from './TitleText';
import type { TooltipProps } from './Tooltip';

export interface TitleTaglineProps extends InteractiveIconProps {
  title: string;
  tagline?: string;
  /** Points at the interactive icon. */
  tooltip?: TooltipProps;
}

export const TitleTagline = ({ title, tagline, ...row }: TitleTaglineProps) => (
  <InteractiveIconRightLayout
    {...row}
    text={tagline ? <TitleTaglineText title={title} tagline={tagline} /> : <TitleText title={title} />}
  />
);
