import type { FetchStatus } from '@tanstack/react-query';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';
import { mayBeInNextAnswer } from './queryState';

/** For a page whose subject isn't there, or not any more. */
export const makeEmptyPageCard = () =>
  makeFeedbackCard(getString('empty_view_default_title'), getString('empty_view_default_subtitle'), 'info');

interface Missing {
  data?: unknown;
  /** Needed only where what was read has no `data`. */
  isPending?: boolean;
  fetchStatus?: FetchStatus;
  error: unknown;
  refetch?: () => unknown;
}

interface Options extends ReadErrorCard {
  /** While something is ordered or cancelled, it may be missing for a moment. */
  isBusy?: boolean;
  spinnerSize?: 'small' | 'large';
  /** Says that there is nothing, where a page has words of its own for that. */
  empty?: ContentItem;
  /** That of `useReadErrorCard`, which shows developers the details. */
  makeErrorCard?: typeof makeReadErrorCard;
}

/**
 * Takes the place of what a page is about: a spinner while it is read, an error with a retry after a failed read, and
 * words for a page that turns out to be empty.
 */
export function makeMissingContent(
  { data, isPending = data === undefined, fetchStatus = 'idle', error, refetch }: Missing,
  {
    isBusy,
    spinnerSize,
    empty = makeEmptyPageCard(),
    makeErrorCard = makeReadErrorCard,
    ...card
  }: Options = {},
): ContentItem[] {
  if (isBusy || mayBeInNextAnswer({ isPending: isPending && !error, fetchStatus }))
    return makeLoadingSection('loading', spinnerSize);
  return [error ? makeErrorCard(error, refetch, card) : empty];
}
