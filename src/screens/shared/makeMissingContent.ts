import type { SayNone } from '@/core/texts/noneTexts';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { type Answer, checkNone, type None, type Rules } from './checkNone';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';

/** For a page whose subject isn't there, or not any more. */
export const makeEmptyPageCard = (say: SayNone) =>
  makeFeedbackCard(say('empty_view_default_title'), say('empty_view_default_subtitle'), 'info');

/** What hasn't been read yet, or couldn't be. */
interface Unread {
  data?: undefined;
  error: unknown;
  refetch?: () => unknown;
}

interface Options extends ReadErrorCard, Rules {
  /** While something is ordered or cancelled, it may be missing for a moment. */
  isBusy?: boolean;
  spinnerSize?: 'small' | 'large';
  /** Takes the place of the spinner. */
  loading?: ContentItem[];
  /** Says that there is nothing, where a page has words of its own for that. */
  none?: (say: SayNone) => ContentItem;
  /** That of `useReadErrorCard`, which shows developers the details. */
  makeErrorCard?: typeof makeReadErrorCard;
}

/**
 * Takes the place of what a page is about: a spinner while it is read, an error with a retry after a failed read, and
 * words for a page that turns out to be empty.
 */
export function makeMissingContent(
  missing: Answer | readonly Answer[] | Unread,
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
  const { state, say, error, refetch } = check(missing, { isGoodNews, isExpected });
  if (isBusy || state === 'reading') return loading;
  return [say ? none(say) : makeErrorCard(error, refetch, card)];
}

function check(missing: Answer | readonly Answer[] | Unread, rules: Rules): None {
  if (!('error' in missing)) return checkNone(missing, rules);
  if ('isFetching' in missing) return checkNone([missing], rules);
  const { error, refetch } = missing;
  return { state: error ? 'unread' : 'reading', error, refetch };
}
