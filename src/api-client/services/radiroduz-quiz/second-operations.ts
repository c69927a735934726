import { read } from '../../scheme/read';

export const { getUserById_1, getGetUserById1QueryKey, getGetUserById1QueryOptions, useGetUserById1 } =
  read<unknown>()('getUserById_1', '/radiroduz-quiz/v1/user/profile');
