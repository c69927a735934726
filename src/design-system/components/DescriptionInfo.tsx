import { DescriptionInfoText } from './DescriptionInfoText';
import { DescriptionText } from './DescriptionText';
import { type InteractiveIconProps, InteractiveIconRightLayout } from './InteractiveIconRightLayout';

export interface DescriptionInfoProps extends InteractiveIconProps {
  description: string;
  /** One small line each. */
  info?: string | string[];
}

export const DescriptionInfo = ({ description, info, ...row }: DescriptionInfoProps) => (
  <InteractiveIconRightLayout
    {...row}
    text={
      info ? (
        <DescriptionInfoText description={description} info={info} />
      ) : (
        <DescriptionText description={description} />
      )
    }
  />
);
