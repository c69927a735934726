import type { ChallengeAnswer, Quiz, QuizChallenge } from '@/api-client/services/radiroduz-quiz/types';
import { shuffleArray } from '@/core/arrays';

export interface QuizProgress {
  display: 'question' | 'revealAnswer';
  currentQuestionIdx: number;
  correctAnswers: number;
  answers: ChallengeAnswer[];
  selectedAnswer?: ChallengeAnswer;
  isQuizComplete?: true;
}

export const quizStart: QuizProgress = {
  display: 'question',
  currentQuestionIdx: 0,
  correctAnswers: 0,
  answers: [],
};

export const shuffleOptions = (quiz: Quiz): Quiz => ({
  ...quiz,
  challenges: quiz.challenges.map((challenge) => ({
    ...challenge,
    options: shuffleArray(challenge.options),
  })),
});

/** A question may have several right answers, of which the customer picks one. */
export const isRight = ({ options }: QuizChallenge, answer: ChallengeAnswer): boolean =>
  options.some(({ correct, optionId }) => correct && optionId === answer.selectedOption);

/** Until its answer is revealed, a question can be answered anew. */
export const pick = (progress: QuizProgress, selectedAnswer: ChallengeAnswer): QuizProgress =>
  progress.display === 'question' ? { ...progress, selectedAnswer } : progress;

/** What follows a picked answer after a pause: it is revealed, then the next question comes. */
export function goOn(progress: QuizProgress, { challenges }: Quiz): QuizProgress {
  const { display, currentQuestionIdx, correctAnswers, answers, selectedAnswer } = progress;
  const challenge = challenges[currentQuestionIdx];
  if (!challenge || !selectedAnswer) return progress;
  if (display === 'question')
    return {
      ...progress,
      display: 'revealAnswer',
      correctAnswers: correctAnswers + Number(isRight(challenge, selectedAnswer)),
      answers: [...answers, selectedAnswer],
    };
  if (currentQuestionIdx === challenges.length - 1) return { ...progress, isQuizComplete: true };
  return {
    ...progress,
    display: 'question',
    currentQuestionIdx: currentQuestionIdx + 1,
    selectedAnswer: undefined,
  };
}
