import { read } from '../../scheme/read';

export const { Info, getInfoQueryKey, getInfoQueryOptions, useInfo } =
  read<unknown>()('Info', '/ostrik-subscription/v1/info?phonenumber');
