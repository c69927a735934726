import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';

export interface Choice {
  key: string;
  description: string;
  info?: string | string[];
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
}

const doNothing = () => {};

/** One row for each choice. The whole slot can be pressed; screen readers announce only the row in it. */
export const makeChoiceCard = (
  key: string,
  type: 'radioButtonItem' | 'switchItem',
  choices: readonly Choice[],
): StackItem =>
  makeScreenStack(
    choices.map(({ key: rowKey, ...props }) => ({
      // Without an action the slot is another component: the row in it would be mounted anew, and lose the focus.
      onPress: props.disabled ? doNothing : props.onPress,
      accessibilityRole: 'none',
      blocks: [{ type, key: rowKey, props }],
    })),
    key,
  );
