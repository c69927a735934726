import { getString } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';

/** What the subscription loses by an order. */
export function makeRemovalWarning(removed: readonly { key: string; name: string }[]): StackItem[] {
  if (!removed.length) return [];
  return [
    makeFeedbackCard(
      getString('ServiceDetailsScreen:ordering_affect_other_services_title'),
      getString('ServiceDetailsScreen:ordering_affect_other_services_description'),
      'warning',
      { key: 'ordering_affect_other_services' },
    ),
    ...removed.map(({ key, name }) =>
      makeProductIconCard(name, {
        key,
        productIcon: 'FallbackVeltrumSpecificIcon',
        tagline: getString('addon_product_detail_cannot_be_ordered_description__format', { name }),
      }),
    ),
  ];
}
