import { type InteractiveIconProps, InteractiveIconRightLayout } from './InteractiveIconRightLayout';
import { TitleLargeTaglineOverlineText } from './TitleLargeTaglineOverlineText';
import { TitleLargeTaglineText } from './TitleLargeTaglineText';

export interface TitleLargeTaglineProps
  extends Omit<InteractiveIconProps, 'isInteractive' | 'interactiveIcon'> {
  title: string;
  tagline: string;
  overline?: string;
}

export const TitleLargeTagline = ({ title, tagline, overline, ...row }: TitleLargeTaglineProps) => (
  <InteractiveIconRightLayout
    {...row}
    isInteractive={false}
    text={
      overline ? (
        <TitleLargeTaglineOverlineText title={title} tagline={tagline} overline={overline} />
      ) : (
        <TitleLargeTaglineText title={title} tagline={tagline} />
      )
    }
  />
);
