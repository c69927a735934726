import { read } from '../../scheme/read';

export const { getAllCountries, getGetAllCountriesQueryKey, getGetAllCountriesQueryOptions, useGetAllCountries } =
  read<unknown>()('getAllCountries', '/countries/v1/countries');
