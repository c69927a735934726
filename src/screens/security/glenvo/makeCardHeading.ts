import type { UIIconName } from '@/design-system/icons';
import type { StackSlot } from '@/framework/content/types';

/** An icon in a circle, and beside it what the card is about. */
export const makeCardHeading = (
  icon: UIIconName,
  title: string | undefined,
  tagline: string | undefined,
): StackSlot => ({
  hideSeparatorLine: true,
  slotSeparatorSize: 'S',
  layoutOptions: { direction: 'row', gap: 4 },
  blocks: [
    {
      type: 'circleIconUI',
      key: 'headingIcon',
      props: {
        icon,
        fill: 'fg-neutral-primary',
        backgroundColor: 'bg-neutral-quaternary',
        size: 'XS',
        alignment: 'flex-start',
      },
    },
    { type: 'titleTaglinesText', key: 'headingText', props: { title, taglines: tagline ? [tagline] : [] } },
  ],
});
