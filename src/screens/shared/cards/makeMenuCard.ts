import type { TextKey } from '@/core/texts/getString';
import { getString } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';

export interface MenuCard {
  key: string;
  rowKey: string;
  icon: UIIconName;
  title: TextKey;
  tagline: TextKey;
  interactiveIcon?: UIIconName;
  onPress?: () => void;
}

/** A card with a single row that leads to another page. */
export const makeMenuCard = ({ key, rowKey, title, tagline, onPress, ...icons }: MenuCard): StackItem =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'circleIcon',
            key: rowKey,
            props: { ...icons, title: getString(title), tagline: getString(tagline), isInteractive: true },
          },
        ],
      },
    ],
    key,
  );
