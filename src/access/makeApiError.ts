import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { dropNull } from '@/api-client/request/dropNull';
import type { ApiError, ApiErrorInfo } from '@/core/errors';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { harmlessHeaders } from './masks';

/** The operator's own texts for failures: by error code, then by resource or "default". */
export type ErrorTexts = Partial<
  Record<string, Partial<Record<string, Partial<Record<'NO' | 'EN', string>>>>>
>;

/** How a call fails in the HTTP client; without `request` it was never sent. */
export interface CallFailure {
  config?: InternalAxiosRequestConfig;
  request?: unknown;
  response?: { status?: number; data?: unknown; headers?: AxiosResponse['headers'] };
  code?: string;
}

type ErrorBody = Omit<ApiError, 'apiErrorInfo'>;

export function errorBody({ response }: CallFailure): ErrorBody | undefined {
  const body = response?.data;
  return typeof body === 'object' && body !== null ? dropNull(body) : undefined;
}

function findText(body: ErrorBody | undefined, errorTexts: ErrorTexts | undefined) {
  const { errorCode, resourceId } = body ?? {};
  if (errorCode === undefined || typeof resourceId !== 'string') return undefined;
  const texts = errorTexts?.[errorCode];
  return texts?.[resourceId.replace(/-v\d+/i, '')] ?? texts?.default;
}

function describeCall({ config, request }: CallFailure): Pick<ApiErrorInfo, 'method' | 'url' | 'headers'> {
  const sent = request ? config : undefined;
  return {
    method: sent?.method?.toUpperCase() ?? 'UNKNOWN',
    url: sent ? axios.getUri(sent) : 'UNKNOWN',
    headers: { ...harmlessHeaders(sent?.headers ?? {}), authorization: '' },
  };
}

/** A phone reports a timeout as a lost connection, so the time that has passed counts, but not while it slept. */
const isTooLate = ({ config, code }: CallFailure) =>
  code === AxiosError.ECONNABORTED ||
  Boolean(config?.timeout && config.sentAt && performance.now() - config.sentAt >= config.timeout);

/** 502 and 504 come from a gateway that got no answer. The service behind it may still have carried out the call. */
function findMissingAnswer(failure: CallFailure): ApiErrorInfo['noAnswer'] {
  const { request, response } = failure;
  if (!request) return undefined;
  if (!response) return isTooLate(failure) ? 'too late' : 'lost';
  return response.status === 502 || response.status === 504 ? 'lost' : undefined;
}

export function makeApiError(failure: CallFailure, errorTexts?: ErrorTexts): ApiError {
  const body = errorBody(failure);
  const text = findText(body, errorTexts);
  const friendlyMessage = text?.[getTextLanguageForAPI()];
  const noAnswer = findMissingAnswer(failure);
  return {
    ...body,
    ...(text && { description: friendlyMessage }),
    apiErrorInfo: {
      ...describeCall(failure),
      status: body?.httpStatus,
      ...(noAnswer && { noAnswer }),
      ...(failure.response?.status === 404 && { isNotFound: true }),
      response: failure.response?.data,
      friendlyMessage,
    },
  };
}
