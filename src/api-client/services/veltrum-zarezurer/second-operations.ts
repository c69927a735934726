import { read } from '../../scheme/read';
import type { ProtectionStatistics, ProtectionStatisticsQuery } from './types';

export const { latest, getLatestQueryKey, getLatestQueryOptions, useLatest } =
  read<ProtectionStatistics, ProtectionStatisticsQuery>()('latest', '/veltrum-zarezurer/v1/aggregates?locale', 'record');
export const { aggregateData, getAggregateDataQueryKey, getAggregateDataQueryOptions, useAggregateData } =
  read()('aggregateData', '/veltrum-zarezurer/v1/customer-management/aggregates?locale');
export const { municipalityData, getMunicipalityDataQueryKey, getMunicipalityDataQueryOptions, useMunicipalityData } =
  read()('municipalityData', '/veltrum-zarezurer/v1/customer-management/municipalities?');
