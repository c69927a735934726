import { makeScreenStack } from '../../content/makeScreenStack';
import type { StackItem, StackOptions, StackState } from '../../content/types';
import type { CardAction } from './CardAction';

interface FeedbackCard {
  info?: string;
  key?: string;
  onPress?: () => void;
  onDismiss?: () => void;
  primaryAction?: CardAction;
  secondaryAction?: CardAction;
  shadow?: StackOptions['shadow'];
  /** For a card of state "info" that answers the user: screen readers read it when it appears. */
  isAnswer?: boolean;
}

/** A message in the colours of its state. */
export const makeFeedbackCard = (
  title: string,
  description: string,
  state: Exclude<StackState, 'neutral'>,
  {
    info,
    key = `${state}_card_title_${title}`,
    onPress,
    onDismiss,
    primaryAction,
    secondaryAction,
    shadow,
    isAnswer,
  }: FeedbackCard = {},
): StackItem =>
  makeScreenStack(
    [
      {
        onPress,
        accessibilityRole: primaryAction && primaryAction.action === onPress ? 'none' : undefined,
        blocks: [
          { type: 'feedback', key: `${key}_row_1`, props: { title, description, info, state, isAnswer } },
          primaryAction && {
            type: 'ghostButtonBlock',
            key: `${key}_row_2`,
            props: {
              variant: 'right',
              primaryTitle: primaryAction.label,
              primaryOnPress: primaryAction.action,
              secondaryTitle: secondaryAction?.label,
              secondaryOnPress: secondaryAction?.action,
            },
          },
        ],
      },
    ],
    key,
    { onPress, onDismiss, state, shadow },
  );
