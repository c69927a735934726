import type { UseQueryResult } from '@tanstack/react-query';
import { isFromBeforeOwnChange } from '@/core/cache/news';
import type { SayNone } from '@/core/texts/noneTexts';
import { sayNone } from '@/core/texts/sayNone';
import { describeMissing } from './describeMissing';
import { type Freshness, getFreshness } from './queryState';

/** What a query has read. What it held doesn't matter here: the page has found nothing in it. */
export type Answer = Parameters<typeof getFreshness>[0] &
  Pick<UseQueryResult, 'error' | 'failureReason' | 'refetch'>;

export interface Rules {
  /** For "no leaks" and the like, which only a recent answer can tell. Else an old one will do, unless it is read again. */
  isGoodNews?: boolean;
  /**
   * For one thing that a link or another page names. Its card says "not found" and has a "Try again", which would seem to do
   * nothing if the card stayed meanwhile.
   */
  isExpected?: boolean;
}

function getState(answer: Answer, { isGoodNews, isExpected }: Rules): Freshness {
  const freshness = getFreshness(answer);
  if (isGoodNews) return freshness;
  const { isFetching, error, dataUpdatedAt } = answer;
  // The hook of a read keeps its error while the read is repeated in the background.
  if (!dataUpdatedAt) return error ? 'unread' : 'reading';
  if (freshness === 'unread') return 'unread';
  const mayLackSomething = isExpected || freshness !== 'current' || isFromBeforeOwnChange(dataUpdatedAt);
  return isFetching && mayLackSomething ? 'reading' : 'current';
}

interface None {
  state: Freshness;
  /** Why it is unread. */
  error?: unknown;
  refetch?: () => unknown;
  /** Gives the words, once it is certain that there is none. */
  say?: SayNone;
}

/**
 * Whether there really is none of what is missing in these answers. Those of an earlier visit can't know what is new: it
 * takes the next ones, or else it is unknown.
 */
export function checkNone(answers: readonly Answer[], rules: Rules = {}): None {
  const states = answers.map((answer) => getState(answer, rules));
  const unread = answers.filter((_, index) => states[index] === 'unread');
  const [{ error, failureReason } = {}] = unread;
  const state = unread.length ? 'unread' : states.includes('reading') ? 'reading' : 'current';
  return {
    state,
    error: error ?? failureReason,
    refetch: () => Promise.all(unread.map(({ refetch }) => refetch())),
    say: state === 'current' ? sayNone : undefined,
  };
}

/** Takes the place of a text that is missing: the words for none, once that is certain. */
export function describeNone(answers: readonly Answer[], none: (say: SayNone) => string): string {
  const { say, error } = checkNone(answers);
  return say ? none(say) : describeMissing(error);
}
