import {
  checkFreshness,
  type Freshness,
  getFreshnessForGoodNews,
  getFreshnessForNone,
  type QueryStates,
} from '@/core/cache/freshness';
import type { SayNone } from '@/core/texts/noneTexts';
import { sayNone } from '@/core/texts/sayNone';
import { describeMissing } from './describeMissing';

export interface Rules {
  /** For "no leaks" and other good news (`getFreshnessForGoodNews`). */
  isGoodNews?: boolean;
  /**
   * For one thing that a link or another page names. Its card says "not found" and has a "Try again": a spinner takes its
   * place while the answer is read again, or the button would seem to do nothing.
   */
  isExpected?: boolean;
}

interface None {
  state: Freshness;
  /** Why an answer couldn't be read. */
  error?: unknown;
  refetch?: () => unknown;
  /** Gives the words, once it is certain that there is none. */
  say?: SayNone;
}

/** Whether a page that has found nothing in these answers may say that there is none, or has to wait for newer ones. */
export function checkNone(answers: QueryStates, { isGoodNews, isExpected }: Rules = {}): None {
  const { state, unread, error } = checkFreshness(answers, (answer) =>
    isGoodNews ? getFreshnessForGoodNews(answer) : getFreshnessForNone(answer, isExpected),
  );
  return {
    state,
    error,
    refetch: () => Promise.all(unread.map(({ refetch }) => refetch())),
    say: state === 'current' ? sayNone : undefined,
  };
}

/** A text in place of one that is missing: "none" once that is certain, until then "Loading" or an error. */
export function describeNone(answers: QueryStates, none: (say: SayNone) => string): string {
  const { say, error } = checkNone(answers);
  return say ? none(say) : describeMissing(error);
}
