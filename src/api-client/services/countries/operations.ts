import { read } from '../../scheme/read';
import type { Country } from './types';

export const { getAllCountries, getGetAllCountriesQueryKey, getGetAllCountriesQueryOptions, useGetAllCountries } =
  read<Country[]>()('getAllCountries', '/countries/v1/countries', 'list');
