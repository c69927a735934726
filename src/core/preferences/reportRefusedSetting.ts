import { captureException } from '@/core/captureException';
import { getApiErrorInfo, toError } from '@/core/errors';

/** Never with the value: settings hold phone numbers and addresses. */
export function reportRefusedSetting(key: string | number, error: unknown): void {
  const info = getApiErrorInfo(error);
  captureException(new Error('Failed to update customer setting'), {
    errorMessage: info ? `HTTP status: ${info.status}` : toError(error).message,
    key,
  });
}
