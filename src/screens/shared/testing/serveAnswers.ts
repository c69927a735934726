import axios, { type AxiosRequestConfig, type InternalAxiosRequestConfig } from 'axios';
import { makeApiError } from '@/access/makeApiError';
import type { Method } from '@/api-client/scheme/facts';
import { handleDates } from '@/core/cache/handleDates';
import type { ApiError } from '@/core/errors';

/** What reaches the service. */
export interface ArrivingRequest {
  body: unknown;
  headers: Record<string, unknown>;
  query: Record<string, unknown>;
}

/**
 * What the service API answers, by method and path: `{ 'GET /handsets/v1/': [] }`. A function is called with the
 * request. What has no answer, or `undefined`, is refused.
 */
export type Answers = { [request: `${Method} /${string}`]: unknown };

/** A request that was sent, with the fields of its body and its query. */
export type Write = [request: string, fields?: unknown];

class Refusal {
  constructor(
    readonly status: number,
    readonly body: Partial<ApiError>,
  ) {}
}

/** An answer that fails, as in `answers['GET /handsets/v1/'] = refuse(404)`. */
export const refuse = (httpStatus = 400, details: Partial<ApiError> = {}): unknown =>
  new Refusal(httpStatus, {
    description: 'Refused',
    httpStatus: String(httpStatus),
    errorCode: httpStatus * 1000,
    ...details,
  });

/** An answer that never comes, for what shows while loading. */
export const neverAnswer = () => new Promise<never>(() => {});

function readBody(data: unknown): unknown {
  if (typeof data === 'string') return Object.fromEntries(new URLSearchParams(data));
  return data instanceof FormData ? Object.fromEntries(data) : data;
}

function makeWrite(request: string, { body, query }: ArrivingRequest): Write {
  const fields = Array.isArray(body) ? body : { ...query, ...(body as object | undefined) };
  return Object.keys(fields).length ? [request, fields] : [request];
}

/** What arrives of an answer: it comes as JSON, in which the app looks for dates. */
const send = (answer: unknown) =>
  typeof answer === 'object' && !(answer instanceof Blob)
    ? handleDates(JSON.parse(JSON.stringify(answer)))
    : answer;

/** Lets all requests of the app end here; `requests` and `writes` grow as they go out. */
export function serveAnswers(answers: Answers) {
  const requests: string[] = [];
  const writes: Write[] = [];
  jest.spyOn(axios, 'request').mockImplementation(async (config: AxiosRequestConfig) => {
    const request = `${config.method as Method} ${config.url as `/${string}`}` as const;
    const arriving: ArrivingRequest = {
      body: readBody(config.data),
      headers: { ...config.headers },
      query: { ...config.params },
    };
    requests.push(request);
    if (config.method !== 'GET') writes.push(makeWrite(request, arriving));

    const found = answers[request] === undefined ? refuse() : answers[request];
    const answer = await (typeof found === 'function' ? found(arriving) : found);
    if (!(answer instanceof Refusal)) return { data: send(answer) };
    throw makeApiError({
      config: config as InternalAxiosRequestConfig,
      request: {},
      response: { status: answer.status, data: JSON.parse(JSON.stringify(answer.body)) },
    });
  });
  return { requests, writes };
}
