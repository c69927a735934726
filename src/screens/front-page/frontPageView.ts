import type { SegmentKey, SubscriptionInView, SubscriptionSegment } from './types';

/** What the customer is looking at. */
export interface FrontPageView {
  segment?: SegmentKey;
  /** Of the subscription carousel. */
  page: number;
  subscription?: SubscriptionInView;
}

export const nothingInView: FrontPageView = { page: 0 };

/**
 * The view, brought in line with the segments: the first one until another is chosen, and again when the chosen
 * one is gone. The same record when nothing changed.
 */
export function followSegments(view: FrontPageView, segments: SubscriptionSegment[]): FrontPageView {
  const chosen = segments.find(({ key }) => key === view.segment);
  const segment = chosen ?? segments[0];
  const page = chosen ? Math.min(view.page, Math.max(0, (chosen.content?.length ?? 0) - 1)) : 0;
  const card = segment?.content?.[page];
  const { id, subscriptionProductId } = view.subscription ?? {};
  if (
    segment?.key === view.segment &&
    page === view.page &&
    card?.forwardId === id &&
    card?.subscriptionProductId === subscriptionProductId
  ) {
    return view;
  }
  return {
    segment: segment?.key,
    page,
    subscription: card && { id: card.forwardId, subscriptionProductId: card.subscriptionProductId },
  };
}
