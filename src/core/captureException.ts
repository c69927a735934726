import { crashReporter } from '@/platform/crashReporter';
import { getApiErrorInfo } from './errors';

/** The one way to report an error; a failed service call's details go along. */
export function captureException(error: unknown, extra?: Record<string, unknown>): void {
  crashReporter.captureException(error, { apiErrorInfo: getApiErrorInfo(error), ...extra });
}
