import { Alert } from '../elements/Alert';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { BesideFirstLine } from './BesideFirstLine';
import { DescriptionInfoText, LoadingDescriptionInfoText } from './DescriptionInfoText';
import { DescriptionText, LoadingDescriptionText } from './DescriptionText';
import { SkeletonLoading } from './SkeletonLoading';
import { statusIcons } from './statusIcons';
import { LoadingTitleDescriptionInfoText, TitleDescriptionInfoText } from './TitleDescriptionInfoText';
import { LoadingTitleDescriptionText, TitleDescriptionText } from './TitleDescriptionText';

export interface FeedbackProps {
  title?: string;
  description: string;
  info?: string;
  state?: keyof typeof statusIcons;
  hideIcon?: boolean;
  /** Answers what the user has just done, so that screen readers read it in any state. */
  isAnswer?: boolean;
}

const row = { flexDirection: 'row' } as const;
/** Announced when they appear. The other states only inform, and are shown from the start. */
const announcedStates: Partial<Record<keyof typeof statusIcons, true>> = {
  success: true,
  warning: true,
  critical: true,
};

function FeedbackIcon({ state }: Pick<FeedbackProps, 'state'>) {
  const { colors } = useKvadra().theme;
  const icon = state && statusIcons[state];
  return icon && <UIIcon name={icon.name} size="M" fill={colors[icon.fill]} />;
}

export function Feedback({ title, description, info, state, hideIcon, isAnswer }: FeedbackProps) {
  const { spacing } = useKvadra().theme;
  const content = (
    <>
      {!hideIcon && (
        <BesideFirstLine style={{ marginRight: spacing.S }}>
          <FeedbackIcon state={state} />
        </BesideFirstLine>
      )}
      <View style={{ flexShrink: 1 }}>
        {title && info ? (
          <TitleDescriptionInfoText title={title} description={description} info={info} />
        ) : title ? (
          <TitleDescriptionText title={title} description={description} />
        ) : info ? (
          <DescriptionInfoText description={description} info={info} />
        ) : (
          <DescriptionText description={description} />
        )}
      </View>
    </>
  );
  return isAnswer || (state && announcedStates[state]) ? (
    <Alert says={[title, description, info]} style={row}>
      {content}
    </Alert>
  ) : (
    <View style={row}>{content}</View>
  );
}

export function LoadingFeedback({ title, info, hideIcon }: FeedbackProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ flexDirection: 'row' }}>
      {!hideIcon && (
        <View style={{ marginRight: spacing.S }}>
          <SkeletonLoading type="circle" size="2XS" />
        </View>
      )}
      {title && info ? (
        <LoadingTitleDescriptionInfoText />
      ) : title ? (
        <LoadingTitleDescriptionText />
      ) : info ? (
        <LoadingDescriptionInfoText info={info} />
      ) : (
        <LoadingDescriptionText />
      )}
    </View>
  );
}
