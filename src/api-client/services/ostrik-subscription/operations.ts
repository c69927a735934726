/*
 * Looks up the equipment an employer provides, by the `phonenumber` query parameter.
 */
import { read } from '../../scheme/read';
import type { OstrikInfo } from './types';

export const { Info, getInfoQueryKey, getInfoQueryOptions, useInfo } =
  read<OstrikInfo>()('Info', '/ostrik-subscription/v1/info?phonenumber', 'record');
