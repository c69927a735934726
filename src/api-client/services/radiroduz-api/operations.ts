/*
 * Reads daily request counts, in total or by category, with `country` as a query parameter in all
 * three paths. Just the total has a typed answer and query.
 */
import { read } from '../../scheme/read';
import type { RequestsPerDayEntry, RequestsPerDayQuery } from './types';

/**
 * `country` is optional and limited to the values of `GetRequestsPerDayCountry`. `blockedrequests`
 * can be missing for a day, so handle that before adding days up.
 */
export const { getRequestsPerDay, getGetRequestsPerDayQueryKey, getGetRequestsPerDayQueryOptions, useGetRequestsPerDay } =
  read<RequestsPerDayEntry[], RequestsPerDayQuery>()('getRequestsPerDay', '/radiroduz-api/v1/requests-per-day?country', 'list');
export const { getRequestsForCategoriesPerDay, getGetRequestsForCategoriesPerDayQueryKey, getGetRequestsForCategoriesPerDayQueryOptions, useGetRequestsForCategoriesPerDay } =
  read()('getRequestsForCategoriesPerDay', '/radiroduz-api/v1/requests-per-day-with-categories?country');
export const { getRequestsForSpecificCategoriesPerDay, getGetRequestsForSpecificCategoriesPerDayQueryKey, getGetRequestsForSpecificCategoriesPerDayQueryOptions, useGetRequestsForSpecificCategoriesPerDay } =
  read()('getRequestsForSpecificCategoriesPerDay', '/radiroduz-api/v1/requests-per-day-with-specific-categories?country');
