import type { ApiError } from '@/core/errors';

/** The service's error record of a failed call. A lost connection has neither code nor description. */
export const failureOf = (error: unknown): Partial<ApiError> =>
  typeof error === 'object' && error !== null ? error : {};

/** The service has no such thing. */
export const isNotFound = (error: unknown): boolean => String(failureOf(error).httpStatus) === '404';
