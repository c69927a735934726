import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { ContentItem, StackItem } from '@/framework/content/types';

interface Heading {
  title: string;
  tagline: string;
}

const makeRow = (key: string, { title, tagline }: Heading): ContentItem => ({
  type: 'titleTagline',
  key,
  props: { title, tagline, isInteractive: false },
});

interface ExpandableInfo {
  heading: Heading;
  rows: readonly (Heading & { key: string })[];
  collapsed: boolean;
  onToggle: (key: string) => void;
  key: string;
}

/** A heading with explanations that can be expanded. */
export const makeExpandableInfoContent = ({
  heading,
  rows,
  collapsed,
  onToggle,
  key,
}: ExpandableInfo): StackItem =>
  makeCard(key, [
    makeRow(`${key}_titleTagline`, heading),
    {
      type: 'accordion',
      key: `${key}_accordion`,
      props: {
        title: getString(collapsed ? 'generic_show_more' : 'generic_show_less'),
        collapsed,
        onPress: () => onToggle(key),
      },
    },
    ...(collapsed ? [] : rows.map((row) => makeRow(`${key}_${row.key}`, row))),
  ]);
