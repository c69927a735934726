import { formatKroner } from '@/core/format/numbers';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';

/** A cost, which opens a screen with its parts. */
export const makeAmountCard = (key: string, title: string, amount: number, onPress: () => void): StackItem =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'titleTagline',
            key: `${key}_titleTagline`,
            props: { title, tagline: formatKroner(amount), isInteractive: true },
          },
        ],
      },
    ],
    key,
  );
