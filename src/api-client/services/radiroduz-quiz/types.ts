import type { RewardResponseReward, StreakType } from '../../value-sets';

export type Quiz = { quizId: string; challenges: QuizChallenge[] };

export type QuizChallenge = { challengeId: string; question: string; options: QuizOption[] };
export type QuizOption = { optionId: string; answer: string; correct?: boolean };

export type QuizAnswer = { quizId: string; challenges: ChallengeAnswer[] };
/** `selectedOption` is the id of the option. */
export type ChallengeAnswer = { challengeId: string; selectedOption: string };

export type QuizAnswerResult = {
  userProfile: QuizUserProfile;
  /** A "PASS" for the answered quiz tells that the customer passed. */
  newRewards?: { quizId: string; reward: RewardResponseReward }[];
  /** The quiz counts towards the customer's streak. */
  streakableQuiz?: boolean;
};

/** The count of a streak is how many quizzes the customer has kept it for. */
export type QuizUserProfile = { streaks?: { type: StreakType; count: number }[] };
