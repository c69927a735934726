import { getString, type TextKey } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';
import { makeExpandableSlot } from '@/screens/shared/cards/makeExpandableSlot';

/** How many points each card lists. */
const pointCounts = {
  section_0: [2, 2, 2, 4, 2, 3, 3],
  section_1: [3, 3, 3],
};

export interface CoverCard {
  key: string;
  title: string;
  tagline: string;
  items: string[];
}

/** What the insurance covers: section 0 for everybody, section 1 for families with children. */
export const getCoverCards = (section: keyof typeof pointCounts): CoverCard[] =>
  pointCounts[section].map((count, index) => {
    const key = `${section}_card_${index}`;
    const read = (part: string) => getString(`zorurir_${key}_${part}` as TextKey);
    return {
      key,
      title: read('title'),
      tagline: read('tagline'),
      items: Array.from({ length: count }, (_, item) => read(`list_item_${item}`)),
    };
  });

export function makeCoverCard(
  { key, title, tagline, items }: CoverCard,
  isExpanded: boolean,
  onToggle: () => void,
): StackItem {
  const details: ContentItem[] = [
    { type: 'descriptionText', key: `${key}_spacing`, props: {} },
    ...items.map(
      (description, index): ContentItem => ({
        type: 'listDescription',
        key: `${key}_list_${index}`,
        props: { description, icon: 'BulletIcon', size: 'S' },
      }),
    ),
  ];
  return makeScreenStack(
    [makeExpandableSlot({ key: `${key}_accordion`, title, tagline, isExpanded, onToggle, details })],
    key,
  );
}
