import { read } from '../../scheme/read';

export const { getUserInfo, getGetUserInfoQueryKey, getGetUserInfoQueryOptions, useGetUserInfo } =
  read<unknown>()('getUserInfo', '/ysmer/v1/userinfo?locale');
