import { getString } from './texts/getString';

/** What is known of a failed service call; its headers hold nothing secret. */
export interface ApiErrorInfo {
  method: string;
  url: string;
  headers: Record<string, string>;
  status?: number | string;
  /** The call was sent, but its answer was lost or took too long: nobody knows what the service made of it. */
  noAnswer?: 'lost' | 'too late';
  /** The answer was a 404, whoever wrote it: also a gateway that doesn't find the service. */
  isNotFound?: boolean;
  /** The service's error body as it arrived. */
  response?: unknown;
  responseText?: string;
  /** The operator's own text for this failure, in the user's language. */
  friendlyMessage?: string;
}

/** What a failed service call is rejected with: the service's error body and the call's details. */
export interface ApiError {
  errorCode?: number;
  resourceId?: string;
  /** Some services write it as a text. */
  httpStatus?: number | string;
  httpMessage?: string;
  requestId?: string;
  description?: string;
  apiErrorInfo: ApiErrorInfo;
}

/** Parameter of the error details screen. */
export interface ErrorInfo {
  description: string;
  errorMessage?: string;
  apiError?: ApiErrorInfo;
}

function field(record: unknown, name: string): unknown {
  return typeof record === 'object' && record !== null ? Reflect.get(record, name) : undefined;
}

function text(value: unknown): string | undefined {
  return typeof value === 'string' && value !== '' ? value : undefined;
}

/** The service understood the call and says no: asking again is of no use. */
export function isRefused(error: unknown): boolean {
  const status = Number(field(error, 'httpStatus'));
  return status >= 400 && status < 500;
}

export function getApiErrorInfo(error: unknown): ApiErrorInfo | undefined {
  return field(error, 'apiErrorInfo') as ApiErrorInfo | undefined;
}

/** The engine, the phone and libraries throw classes of their own, whose messages are for developers. */
const hasTextForUser = (error: unknown): error is Error =>
  error instanceof Error && error.constructor === Error;

/** The one text to show for any failure. */
export function getErrorDescription(error: unknown): string {
  if (typeof error === 'string') return error;
  const info = getApiErrorInfo(error);
  return (
    text(field(info, 'friendlyMessage')) ??
    text(field(field(info, 'response'), 'description')) ??
    (hasTextForUser(error) ? text(error.message) : undefined) ??
    getString('generic_error_message')
  );
}

/** The same object when it is an error already, so that a changed message shows in the caught one. */
export function toError(value: unknown): Error {
  return value instanceof Error ? value : new Error(`Non-Error exception: ${asText(value)}`);
}

function asText(value: unknown): string {
  try {
    return String(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}

export function makeErrorInfo(description?: string, error?: unknown): ErrorInfo {
  const apiError = getApiErrorInfo(error);
  const errorMessage = field(error, 'message');
  return {
    description:
      description ?? text(field(apiError, 'friendlyMessage')) ?? getString('generic_error_message'),
    ...(typeof errorMessage === 'string' && { errorMessage }),
    ...(apiError && { apiError }),
  };
}
