import type { RewardResponseReward } from '@/api-client/value-sets';
import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { quizzes } from '../catalogue/quizzes';
import type { PersonData } from '../people/PersonData';

const currentId = quizzes.at(-1)?.quizId ?? '';

function findQuiz(quizId: string) {
  const quiz = quizzes.find((candidate) => candidate.quizId === quizId);
  if (!quiz) throw notFound('The quiz');
  return quiz;
}

const profileOf = ({ quiz }: PersonData) => ({
  streaks: quiz.streak ? [{ type: 'LIRVO' as const, count: quiz.streak }] : [],
});

on('getQuiz', () => findQuiz(currentId));
on('getQuizById', ({ params }) => findQuiz(params.quizId));
on('getUserById_1', ({ customer }) => profileOf(customer));

on('postQuizAnswer', ({ customer, body }) => {
  const { quizId, challenges } = findQuiz(body.quizId);
  const isRight = ({ challengeId, options }: (typeof challenges)[number]) => {
    const { selectedOption } = body.challenges.find((answer) => answer.challengeId === challengeId) ?? {};
    return options.some(({ optionId, correct }) => correct && optionId === selectedOption);
  };
  const hasPassed = challenges.every(isRight);
  // The current quiz counts until it is passed, older ones no more.
  const isStreakable = quizId === currentId && !customer.quiz.passed.includes(quizId);
  if (isStreakable && hasPassed) {
    customer.quiz.passed.push(quizId);
    customer.quiz.streak++;
  }
  const rewards: RewardResponseReward[] = hasPassed
    ? ['PASS', ...(isStreakable ? (['STREAK'] as const) : [])]
    : [];
  return {
    userProfile: profileOf(customer),
    newRewards: rewards.map((reward) => ({ quizId, reward })),
    streakableQuiz: isStreakable,
  };
});
