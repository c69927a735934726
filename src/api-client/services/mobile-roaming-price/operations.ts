import { read } from '../../scheme/read';
import type { RoamingPriceList } from './types';

export const { getRoamingPriceList, getGetRoamingPriceListQueryKey, getGetRoamingPriceListQueryOptions, useGetRoamingPriceList } =
  read<RoamingPriceList>()('getRoamingPriceList', '/mobile-roaming-price/v1/', 'record', { lists: ['roamingPrices'] });
export const { mobileroamingpricev1getCountries, getMobileroamingpricev1getCountriesQueryKey, getMobileroamingpricev1getCountriesQueryOptions, useMobileroamingpricev1getCountries } =
  read()('mobileroamingpricev1getCountries', '/mobile-roaming-price/v1/countries');
export const { getRoamingDataListForCountry, getGetRoamingDataListForCountryQueryKey, getGetRoamingDataListForCountryQueryOptions, useGetRoamingDataListForCountry } =
  read()('getRoamingDataListForCountry', '/mobile-roaming-price/v1/lists/mcc/{mcc}');
export const { getRoamingDataForCountryByMsisdn, getGetRoamingDataForCountryByMsisdnQueryKey, getGetRoamingDataForCountryByMsisdnQueryOptions, useGetRoamingDataForCountryByMsisdn } =
  read()('getRoamingDataForCountryByMsisdn', '/mobile-roaming-price/v1/{msisdn}');
