import type { ApiError } from '@/core/errors';

/** What a failed service call says of itself; nothing when it failed on the way. */
export function failureOf(
  error: unknown,
): Pick<ApiError, 'errorCode' | 'description' | 'httpStatus' | 'requestId'> {
  return typeof error === 'object' && error !== null ? error : {};
}
