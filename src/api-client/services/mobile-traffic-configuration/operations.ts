/*
 * Builds the read and the JSON `PUT` for the twin configuration, which share one path.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { NewTwinConfig, TwinConfig } from './types';

export const { getConfigForTwinNumber, getGetConfigForTwinNumberQueryKey, getGetConfigForTwinNumberQueryOptions, useGetConfigForTwinNumber } =
  read<TwinConfig>()('getConfigForTwinNumber', '/mobile-traffic-configuration/v1/{endUserId}/twin', 'record');
/**
 * The body must hold all three settings, and "DISABLED" is no valid SMS choice, so a `TwinConfig`
 * can't be sent back as it was read.
 */
export const { updateTwinConfig, getUpdateTwinConfigMutationOptions, useUpdateTwinConfig } =
  write<unknown, NewTwinConfig>()('PUT', 'updateTwinConfig', '/mobile-traffic-configuration/v1/{endUserId}/twin', 'json');
