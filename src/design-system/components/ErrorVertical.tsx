import { Alert } from '../elements/Alert';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { SkeletonLoading } from './SkeletonLoading';
import type { Alignment } from './Text';
import { LoadingTitleDescriptionInfoText, TitleDescriptionInfoText } from './TitleDescriptionInfoText';
import { LoadingTitleDescriptionText, TitleDescriptionText } from './TitleDescriptionText';

export interface ErrorVerticalProps {
  title: string;
  description: string;
  info?: string;
  alignment?: Alignment;
  /** Cuts the description after so many lines. */
  maxLines?: number;
}

export function ErrorVertical({ info, ...text }: ErrorVerticalProps) {
  const { spacing } = useKvadra().theme;
  return (
    <Alert says={[text.title, text.description, info]}>
      <View style={{ paddingBottom: spacing.S }}>
        <UIIcon name="CriticalOutlineIcon" size="M" />
      </View>
      <View style={{ flexDirection: 'row' }}>
        {info ? <TitleDescriptionInfoText {...text} info={info} /> : <TitleDescriptionText {...text} />}
      </View>
    </Alert>
  );
}

export function LoadingErrorVertical({ info }: ErrorVerticalProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View>
      <View style={{ paddingBottom: spacing.S }}>
        <SkeletonLoading type="circle" size="2XS" />
      </View>
      <View style={{ flexDirection: 'row' }}>
        {info ? <LoadingTitleDescriptionInfoText /> : <LoadingTitleDescriptionText />}
      </View>
    </View>
  );
}
