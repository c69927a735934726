import { type InteractiveIconProps, InteractiveIconRightLayout } from './InteractiveIconRightLayout';
import { TitleDescriptionInfoText } from './TitleDescriptionInfoText';
import { TitleDescriptionText } from './TitleDescriptionText';

export interface TitleDescriptionProps extends InteractiveIconProps {
  title: string;
  description: string;
  info?: string;
}

export const TitleDescription = ({ title, description, info, ...row }: TitleDescriptionProps) => (
  <InteractiveIconRightLayout
    {...row}
    text={
      info ? (
        <TitleDescriptionInfoText title={title} description={description} info={info} />
      ) : (
        <TitleDescriptionText title={title} description={description} />
      )
    }
  />
);
