import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { postQuizAnswer, getPostQuizAnswerMutationOptions, usePostQuizAnswer } =
  write<unknown, unknown>()('POST', 'postQuizAnswer', '/radiroduz-quiz/v1/quiz/answer', 'json');
export const { getQuiz, getGetQuizQueryKey, getGetQuizQueryOptions, useGetQuiz } =
  read<unknown>()('getQuiz', '/radiroduz-quiz/v1/quiz/current');
export const { getQuizById, getGetQuizByIdQueryKey, getGetQuizByIdQueryOptions, useGetQuizById } =
  read<unknown>()('getQuizById', '/radiroduz-quiz/v1/quiz/{quizId}');
export const { getUserById, getGetUserByIdQueryKey, getGetUserByIdQueryOptions, useGetUserById } =
  read()('getUserById', '/radiroduz-quiz/v1/user/userProfile');
