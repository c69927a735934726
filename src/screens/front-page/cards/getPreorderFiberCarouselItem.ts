import { getString } from '@/core/texts/getString';
import type { ActionDelegate, FixedPreorder, SubscriptionCarouselItem } from '../types';

interface PreorderCard {
  preorder: FixedPreorder;
  /** From 0. */
  subscriptionIndex: number;
  totalSubscriptions: number;
  actionDelegate: ActionDelegate;
}

/** The card of a fibre line that is ordered, not delivered yet. */
export function getPreorderFiberCarouselItem(card: PreorderCard): SubscriptionCarouselItem {
  const { preorder, subscriptionIndex, totalSubscriptions, actionDelegate } = card;
  const { orderId, address, productName, isCancelled, expectedDeliveryQuarter: quarter } = preorder;
  return {
    key: `preorder_${orderId}`,
    forwardId: orderId,
    displayItem: {
      overline: getString('PersonalOverviewScreen:preorder_fiber_overline'),
      displayText: getString('PersonalOverviewScreen:preorder_fiber_display_text'),
      // A space keeps the empty line's height.
      details:
        quarter && !isCancelled
          ? getString('PersonalOverviewScreen:preorder_fiber_expected_delivery__format', { quarter })
          : ' ',
      icon: 'FiberIcon',
    },
    quickActions: [
      {
        key: 'project_status',
        label: getString('PersonalOverviewScreen:preorder_fiber_project_status'),
        icon: 'InfoCircleOutlineIcon',
        accessibilityLabel: getString(
          'PersonalOverviewScreen:preorder_fiber_project_status_accessibility_label',
        ),
        onPress: () => actionDelegate.openFixedProjectDetails(orderId),
      },
    ],
    slot: {
      title: address,
      tagline: productName,
      accessibilityLabel: getString('PersonalOverviewScreen:sub_accessibility_label__format', {
        part: subscriptionIndex + 1,
        whole: totalSubscriptions,
      }),
    },
    status: { label: preorder.statusDescription, status: preorder.statusIcon },
  };
}
