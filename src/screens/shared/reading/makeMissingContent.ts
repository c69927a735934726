import type { QueryStates } from '@/core/cache/freshness';
import type { SayNone } from '@/core/texts/noneTexts';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { checkNone, type Rules } from './checkNone';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';

/** For a page whose subject isn't there, or not any more. */
export const makeEmptyPageCard = (say: SayNone) =>
  makeFeedbackCard(say('empty_view_default_title'), say('empty_view_default_subtitle'), 'info');

interface Options extends ReadErrorCard, Rules {
  /** Shows the spinner: while something is ordered or cancelled, it may be missing for a moment. */
  isBusy?: boolean;
  spinnerSize?: 'small' | 'large';
  /** Takes the place of the spinner. */
  loading?: ContentItem[];
  /** Says that there is nothing, where a page has words of its own for that. */
  none?: (say: SayNone) => ContentItem;
  /** What `useReadErrorCard` returns, for a card that shows developers the details. */
  makeErrorCard?: typeof makeReadErrorCard;
}

/**
 * Takes the place of what a page is about: a spinner while it is read, an error with a retry after a failed read, and
 * words for a page that turns out to be empty. Without answers there certainly is none.
 */
export function makeMissingContent(
  answers: QueryStates,
  {
    isBusy,
    spinnerSize,
    loading = makeLoadingSection('loading', spinnerSize),
    none = makeEmptyPageCard,
    isGoodNews,
    isExpected,
    makeErrorCard = makeReadErrorCard,
    ...card
  }: Options = {},
): ContentItem[] {
  const { state, say, error, refetch } = checkNone(answers, { isGoodNews, isExpected });
  if (isBusy || state === 'reading') return loading;
  return [say ? none(say) : makeErrorCard(error, refetch, card)];
}

/** Ends a list from an earlier visit that couldn't be read again: what is new may be missing in it. */
export function makeRefreshErrorCard(
  answers: QueryStates,
  {
    isGoodNews,
    makeErrorCard = makeReadErrorCard,
    ...card
  }: Pick<Options, 'isGoodNews' | 'makeErrorCard' | 'key'> = {},
): OptionalItem {
  const { state, error, refetch } = checkNone(answers, { isGoodNews });
  return state === 'unread' && makeErrorCard(error, refetch, card);
}
