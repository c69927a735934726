import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getConfigForTwinNumber, getGetConfigForTwinNumberQueryKey, getGetConfigForTwinNumberQueryOptions, useGetConfigForTwinNumber } =
  read<unknown>()('getConfigForTwinNumber', '/mobile-traffic-configuration/v1/{endUserId}/twin');
export const { updateTwinConfig, getUpdateTwinConfigMutationOptions, useUpdateTwinConfig } =
  write<unknown, unknown>()('PUT', 'updateTwinConfig', '/mobile-traffic-configuration/v1/{endUserId}/twin', 'json');
