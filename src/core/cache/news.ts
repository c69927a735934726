import { focusManager } from '@tanstack/react-query';
import { queryClient } from './queryClient';

let lastNews = 0;

/**
 * For the arrival of a message, which may tell of something that no earlier answer knows, and for a start with the saved
 * answers of the last one. In the background the answers are read again only on the return: a message to everybody would
 * have all phones ask all services at once.
 */
export function outdateEarlierAnswers(): void {
  lastNews = Date.now();
  void queryClient.invalidateQueries({ refetchType: focusManager.isFocused() ? 'active' : 'none' });
}

let lastOwnChange = 0;

/** For a change that the customer has made: an answer from before may lack what it brought. */
export function noteOwnChange(): void {
  lastOwnChange = Date.now();
}

export const isFromBeforeOwnChange = (readAt: number): boolean => readAt < lastOwnChange;

export const isFromBeforeLastNews = (readAt: number): boolean => readAt < lastNews;
