import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, StackSlot } from '@/framework/content/types';
import type { SubscriptionCarouselItem, SubscriptionCarouselRow } from '../types';
import type { Tour } from './makeTour';

function makeFootnote({ key, highlight, status }: SubscriptionCarouselItem): OptionalItem {
  if (highlight) return { type: 'highlight', key: `highlight_${key}`, props: highlight };
  if (!status) return undefined;
  return { type: 'statusTag', key: `status_${key}`, props: { ...status, size: 'S', showIcon: true } };
}

/** The visible texts, then what only the label says. */
function getSpokenTitle({ slot, highlight, status }: SubscriptionCarouselItem): string {
  const { title, tagline = '', accessibilityLabel = '' } = slot ?? {};
  const shown = [title, tagline, highlight?.text ?? status?.label];
  const isRepetition = Boolean(tagline) && accessibilityLabel.includes(tagline);
  return [...shown, isRepetition ? '' : accessibilityLabel].filter(Boolean).join(', ');
}

/** The subscription's name or user; a press opens the subscription. */
function makeTitleSlot(card: SubscriptionCarouselItem, tour: Tour): StackSlot[] {
  const { key, slot } = card;
  if (!slot) return [];
  const { onPress, accessibilityLabel: _, ...title } = slot;
  const props = { ...title, isInteractive: Boolean(onPress), tooltip: tour.overview };
  return [
    {
      onPress,
      // Voice control finds a button by its visible text, so it has no other label.
      accessibilityLabel: onPress ? undefined : getSpokenTitle(card),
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
