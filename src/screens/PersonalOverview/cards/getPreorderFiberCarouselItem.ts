import type { ActionDelegate, FixedPreorder, SubscriptionCarouselItem } from '../types';

interface PreorderCard {
  preorder: FixedPreorder;
  /** From 0. */
  subscriptionIndex: number;
  totalSubscriptions: number;
  actionDelegate: ActionDelegate;
}

/** The card of a fibre line that is ordered, not delivered yet. */
export const getPreorderFiberCarouselItem = ({ preorder }: PreorderCard): SubscriptionCarouselItem => ({
  key: `preorder_${preorder.orderId}`,
  forwardId: preorder.orderId,
  displayItem: { displayText: '' },
  quickActions: [],
});
