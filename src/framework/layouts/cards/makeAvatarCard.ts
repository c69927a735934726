import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '../../content/makeScreenStack';

interface AvatarCard {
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
}: AvatarCard) =>
  makeScreenStack(
    [
      {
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
