import type { QuizUserProfile } from '@/api-client/services/radiroduz-quiz/types';

/** How many quizzes in a row the customer has passed; nothing without a streak. */
export const getLirvoStreaks = (profile: QuizUserProfile | undefined): number | undefined =>
  profile?.streaks?.find(({ type }) => type === 'LIRVO')?.count;
