import { type ApiError, isRefused } from '@/core/errors';

/** The service's error record of a failed call. A lost connection has neither code nor description. */
export const failureOf = (error: unknown): Partial<ApiError> =>
  typeof error === 'object' && error !== null ? error : {};

/** The service has no such thing. */
export const isNotFound = (error: unknown): boolean => String(failureOf(error).httpStatus) === '404';

/** The service has no such thing, whatever it calls that. What it refuses only for now may well exist. */
export const isMissing = (error: unknown): boolean =>
  isRefused(error) && !['401', '408', '429'].includes(String(failureOf(error).httpStatus));

/** The service's answer to a question for prices where the agreement of the user's company hides them all. */
export const isHiddenPrice = (error: unknown): boolean => Number(failureOf(error).errorCode) === 1;
