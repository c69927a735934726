import { getString } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';

/** Loading placeholder for a card with a person. */
export function makeLoadingAvatarCard(key: string): StackItem {
  const card = makeAvatarCard({
    title: getString('generic_loading'),
    initials: '',
    tagline: getString('generic_loading'),
    key,
  });
  return { ...card, props: { ...card.props, isLoading: true } };
}
