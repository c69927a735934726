import type { ContentItem, StackSlot } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { SubscriptionCarouselItem, SubscriptionCarouselRow } from '../types';
import type { Tour } from './makeTour';

function makeFootnote({ key, highlight, status }: SubscriptionCarouselItem): ContentItem {
  if (highlight) return { type: 'highlight', key: `highlight_${key}`, props: highlight };
  if (!status) return { type: 'none' };
  return { type: 'statusTag', key: `status_${key}`, props: { ...status, size: 'S', showIcon: true } };
}

/** Whose subscription the card shows, or which; a press opens it. */
function makeTitleSlot(card: SubscriptionCarouselItem, tour: Tour): StackSlot[] {
  const { key, slot, highlight, status } = card;
  if (!slot) return [];
  const { onPress, accessibilityLabel, ...title } = slot;
  const spoken = [accessibilityLabel, highlight?.text ?? status?.label].filter(Boolean).join(', ');
  const props = { ...title, isInteractive: Boolean(onPress), tooltip: tour.overview };
  return [
    {
      onPress,
      accessibilityLabel: spoken || undefined,
      blocks: [{ type: 'titleTagline', key: `slot_${key}`, props }, makeFootnote(card)],
    },
  ];
}

/** A card of the subscription carousel: figure and buttons, and below them its title. */
export function makeSubscriptionRow(
  card: SubscriptionCarouselItem,
  tour: Tour = {},
): SubscriptionCarouselRow {
  const { key, forwardId, subscriptionProductId, accessibilityLabel, displayItem, quickActions } = card;
  const figure: StackSlot = {
    slotSeparatorSize: card.slot && 'None',
    blocks: [
      {
        type: 'displayItem',
        key: `header_display_item_${key}`,
        separatorSize: 'None',
        props: { accessibilityLabel, ...displayItem, tooltip: tour.usage },
      },
      { type: 'contentSeparator', key: `separator_${key}`, props: { size: '2XL', tooltip: tour.swipe } },
      {
        type: 'quickActionGroup',
        key: `quick_actions_${key}`,
        props: { content: quickActions, tooltip: tour.actions },
      },
    ],
  };
  const slots = [figure, ...makeTitleSlot(card, tour)];
  const row = makeScreenStack(slots, `subcriptions_carousel_${key}`, { fullWidthCanvas: true });
  return { key, forwardId, subscriptionProductId, row };
}
