import type { RewardResponseReward } from '@/api-client/value-sets';
import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { quizzes } from '../catalogue/quizzes';
import type { PersonData } from '../people/PersonData';

function findQuiz(quizId: string) {
  const quiz = quizzes.find((candidate) => candidate.quizId === quizId);
  if (!quiz) throw notFound('The quiz');
  return quiz;
}

const profileOf = ({ quiz }: PersonData) => ({
  streaks: quiz.streak ? [{ type: 'LIRVO' as const, count: quiz.streak }] : [],
});

on('getQuiz', () => findQuiz(quizzes.at(-1)?.quizId ?? ''));
on('getQuizById', ({ params }) => findQuiz(params.quizId));
on('getUserById_1', ({ customer }) => profileOf(customer));

on('postQuizAnswer', ({ customer, body }) => {
  const { quizId, challenges } = findQuiz(body.quizId);
  const isRight = ({ challengeId, options }: (typeof challenges)[number]) => {
    const { selectedOption } = body.challenges.find((answer) => answer.challengeId === challengeId) ?? {};
    return options.some(({ optionId, correct }) => correct && optionId === selectedOption);
  };
  const hasPassed = challenges.filter(isRight).length >= 2;
  // A quiz only counts the first time.
  const isNew = !customer.quiz.answered.includes(quizId);
  if (isNew) {
    customer.quiz.answered.push(quizId);
    customer.quiz.streak = hasPassed ? customer.quiz.streak + 1 : 0;
  }
  const rewards: RewardResponseReward[] = hasPassed ? ['PASS', ...(isNew ? (['STREAK'] as const) : [])] : [];
  return {
    userProfile: profileOf(customer),
    newRewards: rewards.map((reward) => ({ quizId, reward })),
    streakableQuiz: isNew,
  };
});
