import type { ContentItem, StackSlot } from '@/framework/content/types';

interface ExpandableSlot {
  key: string;
  title: string;
  tagline?: string;
  isExpanded: boolean;
  onToggle: () => void;
  /** Shown in the same slot while it is expanded. */
  details?: ContentItem[];
}

/** A card row that shows and hides its details. */
export const makeExpandableSlot = ({
  key,
  title,
  tagline,
  isExpanded,
  onToggle,
  details = [],
}: ExpandableSlot): StackSlot => ({
  onPress: onToggle,
  accessibilityState: { expanded: isExpanded },
  blocks: [
    {
      type: 'titleTagline',
      key,
      props: {
        title,
        tagline,
        isInteractive: true,
        interactiveIcon: isExpanded ? 'ChevronUpIcon' : 'ChevronDownIcon',
      },
    },
    ...(isExpanded ? details : []),
  ],
});
