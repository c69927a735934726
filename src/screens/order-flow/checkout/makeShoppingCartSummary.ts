import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';

interface CartItemCard {
  key: string;
  avatar: { initials: string; title: string; tagline: string };
  rows: { title: string; taglines: string[] }[];
  onRemove: () => void;
  onChange?: () => void;
}

/** One subscription in the cart, with buttons to change or remove it. */
export const makeShoppingCartSummary = ({ key, avatar, rows, onRemove, onChange }: CartItemCard): StackItem =>
  makeScreenStack(
    [
      {
        blocks: [
          { type: 'avatarIcon', key: `${key}_avatarIcon`, props: { ...avatar, isInteractive: false } },
        ],
      },
      {
        // One person may have several items in the cart, each for a number of its own.
        subject: avatar.tagline || avatar.title,
        blocks: [
          ...rows
            .filter(({ taglines }) => taglines.length)
            .map(
              ({ title, taglines }): ContentItem => ({
                type: 'titleTaglinesText',
                key: `${key}_${title}_${taglines}`,
                props: { title, taglines, isInteractive: false },
              }),
            ),
          {
            type: 'ghostButtonBlock',
            key: `${key}_changeButton`,
            props: {
              variant: 'right',
              primaryTitle: getString('generic_remove'),
              primaryInteractiveIcon: 'TrashcanIcon',
              primaryOnPress: onRemove,
              secondaryTitle: onChange && getString('generic_change'),
              secondaryInteractiveIcon: 'EditIcon',
              secondaryOnPress: onChange,
            },
          },
        ],
      },
    ],
    `${key}_shoppingCartSummary`,
  );
