/*
 * Reads a quiz and posts the answers to it. The ids link the two: `quizId`, `challengeId` and a
 * chosen `optionId` from the quiz go back in `QuizAnswer`.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { Quiz, QuizAnswer, QuizAnswerResult } from './types';

export const { postQuizAnswer, getPostQuizAnswerMutationOptions, usePostQuizAnswer } =
  write<QuizAnswerResult, QuizAnswer>()('POST', 'postQuizAnswer', '/radiroduz-quiz/v1/quiz/answer', 'json');
export const { getQuiz, getGetQuizQueryKey, getGetQuizQueryOptions, useGetQuiz } =
  read<Quiz>()('getQuiz', '/radiroduz-quiz/v1/quiz/current', 'record');
/**
 * The id "current" would give the same path as `getQuiz`.
 */
export const { getQuizById, getGetQuizByIdQueryKey, getGetQuizByIdQueryOptions, useGetQuizById } =
  read<Quiz>()('getQuizById', '/radiroduz-quiz/v1/quiz/{quizId}', 'record');
export const { getUserById, getGetUserByIdQueryKey, getGetUserByIdQueryOptions, useGetUserById } =
  read()('getUserById', '/radiroduz-quiz/v1/user/userProfile');
