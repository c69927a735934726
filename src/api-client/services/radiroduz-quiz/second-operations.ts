/*
 * Reads the quiz profile; the helper names drop the underscore of `getUserById_1`, as in
 * `useGetUserById1`.
 */
import { read } from '../../scheme/read';
import type { QuizUserProfile } from './types';

export const { getUserById_1, getGetUserById1QueryKey, getGetUserById1QueryOptions, useGetUserById1 } =
  read<QuizUserProfile>()('getUserById_1', '/radiroduz-quiz/v1/user/profile', 'record');
