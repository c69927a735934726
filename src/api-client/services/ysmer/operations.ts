import { read } from '../../scheme/read';
import type { CloudStorageInfo } from './types';

export const { getUserInfo, getGetUserInfoQueryKey, getGetUserInfoQueryOptions, useGetUserInfo } =
  read<CloudStorageInfo>()('getUserInfo', '/ysmer/v1/userinfo?locale', 'record');
