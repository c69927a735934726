import { queryClient } from './queryClient';

let lastNews = 0;

/** For the arrival of a message: it may tell of something that no earlier answer knows. */
export function outdateEarlierAnswers(): void {
  lastNews = Date.now();
  void queryClient.invalidateQueries();
}

export const isFromBeforeLastNews = (readAt: number): boolean => readAt < lastNews;
