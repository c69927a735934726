import type { StackItem, StackOptions, StackState } from '../../content/types';
import { type CardAction, none } from './CardAction';

/** A message in the colours of its state. */
export const makeFeedbackCard = (
  title: string,
  description: string,
  state: Exclude<StackState, 'neutral'>,
  onDismiss?: () => void,
  onPress?: () => void,
  info?: string,
  key = `${state}_card_title_${title}`,
  primaryAction?: CardAction,
  secondaryAction?: CardAction,
  shadow?: StackOptions['shadow'],
): StackItem => ({
  type: 'stack',
  key,
  props: {
    fillContainer: false,
    canvas: false,
    onPress,
    onDismiss,
    state,
    shadow,
    slots: [
      {
        onPress,
        accessibilityRole: primaryAction && primaryAction.action === onPress ? 'none' : undefined,
        blocks: [
          { type: 'feedback', key: `${key}_row_1`, props: { title, description, info, state } },
          primaryAction
            ? {
                type: 'ghostButtonBlock',
                key: `${key}_row_2`,
                props: {
                  variant: 'right',
                  primaryTitle: primaryAction.label,
                  primaryOnPress: primaryAction.action,
                  secondaryTitle: secondaryAction?.label,
                  secondaryOnPress: secondaryAction?.action,
                },
              }
            : none,
        ],
      },
    ],
  },
});
