import { type ValueOf, valueSet } from '../valueSet';

export const GetRequestsPerDayCountry = valueSet('no', 'se', 'dk');
export type GetRequestsPerDayCountry = ValueOf<typeof GetRequestsPerDayCountry>;
export const GetRequestsForCategoriesPerDayCountry = valueSet('no', 'se', 'dk');
export type GetRequestsForCategoriesPerDayCountry = ValueOf<typeof GetRequestsForCategoriesPerDayCountry>;
export const GetRequestsForSpecificCategoriesPerDayCountry = valueSet('no', 'se', 'dk');
export type GetRequestsForSpecificCategoriesPerDayCountry = ValueOf<typeof GetRequestsForSpecificCategoriesPerDayCountry>;
