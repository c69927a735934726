import type { ContentItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { SubscriptionCarouselItem, SubscriptionCarouselRow } from '../types';
import type { Tour } from './makeTour';

function makeFootnote({ key, highlight, status }: SubscriptionCarouselItem): ContentItem {
  if (highlight) return { type: 'highlight', key: `highlight_${key}`, props: highlight };
  if (!status) return { type: 'none' };
  return { type: 'statusTag', key: `status_${key}`, props: { ...status, size: 'S', showIcon: true } };
}

/** A card of the subscription carousel: figure and buttons, and below them whose subscription it is. */
export function makeSubscriptionRow(
  card: SubscriptionCarouselItem,
  tour: Tour = {},
): SubscriptionCarouselRow {
  const { key, forwardId, subscriptionProductId, displayItem, quickActions, highlight, status } = card;
  const { onPress, accessibilityLabel, ...title } = card.slot ?? { title: '' };
  const spoken = [accessibilityLabel, highlight?.text ?? status?.label].filter(Boolean).join(', ');
  const row = makeScreenStack(
    [
      {
        slotSeparatorSize: 'None',
        blocks: [
          {
            type: 'displayItem',
            key: `header_display_item_${key}`,
            separatorSize: 'None',
            props: { accessibilityLabel: card.accessibilityLabel, ...displayItem, tooltip: tour.usage },
          },
          {
            type: 'contentSeparator',
            key: `separator_${key}`,
            props: { size: '2XL', tooltip: tour.swipe },
          },
          {
            type: 'quickActionGroup',
            key: `quick_actions_${key}`,
            props: { content: quickActions, tooltip: tour.actions },
          },
        ],
      },
      {
        onPress,
        accessibilityLabel: spoken || undefined,
        blocks: [
          {
            type: 'titleTagline',
            key: `slot_${key}`,
            props: { ...title, isInteractive: Boolean(onPress), tooltip: tour.overview },
          },
          makeFootnote(card),
        ],
      },
    ],
    `subcriptions_carousel_${key}`,
    { fullWidthCanvas: true },
  );
  return { key, forwardId, subscriptionProductId, row };
}
