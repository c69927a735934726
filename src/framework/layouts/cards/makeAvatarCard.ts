import type { UIIconName } from '@/design-system/icons';
import { makeScreenStack } from '../makeScreenStack';

export const makeAvatarCard = (
  title: string,
  initials: string,
  tagline?: string,
  key = `avatar_${title}`,
  onPress?: () => void,
  isInteractive = false,
  interactiveIcon?: UIIconName,
) =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'avatarIcon',
            key: `${key}_row_1`,
            props: { title, tagline, initials, isInteractive, interactiveIcon },
          },
        ],
      },
    ],
    key,
  );
