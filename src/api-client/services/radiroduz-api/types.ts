import type { GetRequestsPerDayCountry } from '../../value-sets';

/** What the business security filter blocked on one day. */
export type RequestsPerDayEntry = { date: Date; blockedrequests?: number };

export type RequestsPerDayQuery = { country?: GetRequestsPerDayCountry };
