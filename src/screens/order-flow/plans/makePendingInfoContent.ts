import { pricePerMonth } from '@/core/format/pricePerMonth';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import type { StackItem } from '@/framework/content/types';

/** The plan that is to be changed. */
export const makePendingInfoContent = (title: string, monthlyPrice: number | undefined): StackItem =>
  makeCard('pendingInfo', [
    {
      type: 'titleDescriptionText',
      key: 'pendingInfoRow',
      props: { title, description: monthlyPrice === undefined ? '' : pricePerMonth(monthlyPrice) },
    },
    {
      type: 'statusTag',
      key: 'current_sub_tag',
      props: {
        label: getString('AvailableSubscriptionsScreen:current_subscription'),
        showIcon: false,
        status: 'info',
        size: 'S',
      },
    },
  ]);
