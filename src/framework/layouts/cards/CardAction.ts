import type { ContentItem } from '../../content/types';

/** What a card turns into a button. */
export interface CardAction {
  label: string;
  action?: () => void;
}

export const none: ContentItem = { type: 'none' };
