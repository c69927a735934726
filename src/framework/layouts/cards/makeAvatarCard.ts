import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '../../content/makeScreenStack';
import type { StackSlot } from '../../content/types';

interface AvatarCard extends Pick<StackSlot, 'accessibilityRole' | 'accessibilityState'> {
  title: string;
  initials: string;
  tagline?: string;
  key?: string;
  onPress?: () => void;
  interactiveIcon?: UIIconName;
}

export const makeAvatarCard = ({
  title,
  initials,
  tagline,
  key = `avatar_${title}`,
  onPress,
  interactiveIcon,
  ...said
}: AvatarCard) =>
  makeScreenStack(
    [
      {
        ...said,
        onPress,
        blocks: [
          {
            type: 'avatarIcon',
            key: `${key}_row_1`,
            props: { title, tagline, initials, isInteractive: Boolean(onPress), interactiveIcon },
          },
        ],
      },
    ],
    key,
  );
