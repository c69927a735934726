import type { ApiError } from '@/core/errors';

/** What a failed service call says of itself; nothing when it failed on the way. */
export const failureOf = (error: unknown): Partial<ApiError> =>
  typeof error === 'object' && error !== null ? error : {};

/** The service has no such thing. */
export const isNotFound = (error: unknown): boolean => String(failureOf(error).httpStatus) === '404';
