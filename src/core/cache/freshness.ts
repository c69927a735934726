import { focusManager, type UseQueryResult } from '@tanstack/react-query';
import { millisecondsInMinute } from 'date-fns/constants';
import { queryClient } from './queryClient';

/** How long an answer is recent, unless a message arrives or the app starts anew. */
export const recentTime = 10 * millisecondsInMinute;

let lastInvalidation = 0;
let lastOwnChange = 0;

/**
 * For the arrival of a message, which may tell of something that no earlier answer knows, and for a start with the saved
 * answers of the last one. In the background the answers are read again only on the return: a message to everybody would
 * have all phones ask all services at once.
 */
export function invalidateAll(): void {
  lastInvalidation = Date.now();
  void queryClient.invalidateQueries({ refetchType: focusManager.isFocused() ? 'active' : 'none' });
}

/** For a change that the customer has made, also in another tab of the browser. */
export function noteOwnChange(): void {
  lastOwnChange = Date.now();
}

const wasReadRecently = (readAt: number) => Date.now() - readAt <= recentTime && readAt >= lastInvalidation;

/** An answer from before the customer's last change may lack what that brought, or still offer what it ordered. */
const isUpToDate = (readAt: number) => wasReadRecently(readAt) && readAt >= lastOwnChange;

/** How new the answer of a query is, or why it couldn't be read. */
export type QueryState = Pick<
  UseQueryResult,
  'isSuccess' | 'isFetching' | 'failureCount' | 'dataUpdatedAt' | 'error' | 'failureReason' | 'refetch'
>;

/**
 * Whether an answer is new enough for what a page says or sells by it: "current" if so, "reading" while the page waits for
 * a newer one, "unread" if that couldn't be read.
 */
export type Freshness = 'current' | 'reading' | 'unread';

// Each of the next three reads all its members first: a page is redrawn only when a member changes that it has read.

/**
 * Good news is what calms a customer: "safe", "paid", "no new leaks". It needs a recent answer whose refetch hasn't failed,
 * and a screen with `useKeepFresh`. Bad news may come from any answer.
 */
export function getFreshnessForGoodNews(answer: QueryState): Freshness {
  const { isSuccess, isFetching, failureCount, dataUpdatedAt } = answer;
  if (!isSuccess || failureCount) return isFetching ? 'reading' : 'unread';
  return wasReadRecently(dataUpdatedAt) ? 'current' : 'reading';
}

/**
 * "You have none": while an answer that may lack something new is read again, the page waits. An old one that nobody reads
 * again will do. For one thing that a link names (`isExpected`), the page waits for any next answer.
 */
export function getFreshnessForNone(answer: QueryState, isExpected = false): Freshness {
  const { isSuccess, isFetching, failureCount, dataUpdatedAt, error } = answer;
  // The hook of a read keeps its error while the read is repeated in the background.
  if (!dataUpdatedAt) return error ? 'unread' : 'reading';
  const hasFailed = !isSuccess || failureCount > 0;
  if (!isFetching) return hasFailed ? 'unread' : 'current';
  return isExpected || hasFailed || !isUpToDate(dataUpdatedAt) ? 'reading' : 'current';
}

/** The price, fee or bill that a customer orders or pays on: a recent one holds, also when its refetch has failed. */
export function getFreshnessForOrder(answer: QueryState): Freshness {
  const { isSuccess, isFetching, failureCount, dataUpdatedAt } = answer;
  if (isUpToDate(dataUpdatedAt)) return 'current';
  if (isFetching) return 'reading';
  // An old one that nobody reads again is good enough, or its page would stay locked.
  return !isSuccess || failureCount ? 'unread' : 'current';
}

/** One query, or all that a page needs. */
export type QueryStates = QueryState | readonly QueryState[];

/** Several answers are as fresh as the worst of them. */
export function checkFreshness(answers: QueryStates, decide: (answer: QueryState) => Freshness) {
  const all = [answers].flat();
  const states = all.map((answer) => decide(answer));
  const unread = all.filter((_, index) => states[index] === 'unread');
  const [{ error, failureReason } = {}] = unread;
  const state: Freshness = unread.length ? 'unread' : states.includes('reading') ? 'reading' : 'current';
  return { state, unread, error: error ?? failureReason };
}
