import {
  type Answer,
  checkAll,
  type Freshness,
  getFreshnessForGoodNews,
  getFreshnessForNone,
} from '@/core/cache/freshness';
import type { SayNone } from '@/core/texts/noneTexts';
import { sayNone } from '@/core/texts/sayNone';
import { describeMissing } from './describeMissing';

export type { Answer } from '@/core/cache/freshness';

export interface Rules {
  /** For "no leaks" and the like, which only a recent answer can tell. */
  isGoodNews?: boolean;
  /**
   * For one thing that a link or another page names. Its card says "not found" and has a "Try again", which would seem to do
   * nothing if the card stayed while the answer is read again.
   */
  isExpected?: boolean;
}

interface None {
  state: Freshness;
  /** Why it is unread. */
  error?: unknown;
  refetch?: () => unknown;
  /** Gives the words, once it is certain that there is none. */
  say?: SayNone;
}

/** Whether there really is none of what these answers lack. One of an earlier visit can't know what is new. */
export function checkNone(answers: readonly Answer[], { isGoodNews, isExpected }: Rules = {}): None {
  const { state, unread, error } = checkAll(answers, (answer) =>
    isGoodNews ? getFreshnessForGoodNews(answer) : getFreshnessForNone(answer, isExpected),
  );
  return {
    state,
    error,
    refetch: () => Promise.all(unread.map(({ refetch }) => refetch())),
    say: state === 'current' ? sayNone : undefined,
  };
}

/** Takes the place of a text that is missing: the words for none, once that is certain. */
export function describeNone(answers: readonly Answer[], none: (say: SayNone) => string): string {
  const { say, error } = checkNone(answers);
  return say ? none(say) : describeMissing(error);
}
