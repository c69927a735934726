import { type ApiError, getApiErrorInfo, isRefused } from '@/core/errors';

/** The service's error record of a failed call. A lost connection has neither code nor description. */
export const failureOf = (error: unknown): Partial<ApiError> =>
  typeof error === 'object' && error !== null ? error : {};

/** The service has no such thing. */
export const isNotFound = (error: unknown): boolean => String(failureOf(error).httpStatus) === '404';

/**
 * For payments: the service knows no earlier one. Its record may leave out the status, which mustn't keep anybody from
 * paying. A gateway that doesn't find the service answers with a 404 too, but then no new payment can be started either.
 */
export const hasNoPayment = (error: unknown): boolean => getApiErrorInfo(error)?.isNotFound === true;

/**
 * The service has no such thing, whatever status it gives for that. Not after a refusal for now: no login, a time-out, or
 * too many requests.
 */
export const isMissing = (error: unknown): boolean =>
  isRefused(error) && !['401', '408', '429'].includes(String(failureOf(error).httpStatus));

/** The answer to a read of prices where the agreement of the customer's employer hides them all. */
export const isHiddenPrice = (error: unknown): boolean => Number(failureOf(error).errorCode) === 1;
