import { fetchInTime } from '@/platform/fetchInTime';

/** Milliseconds that an answer may take. On a bad line even a short one may need more than ten seconds. */
const answerTimeout = 20_000;

export interface IdentityAnswer {
  status: number;
  ok: boolean;
  headers: Record<string, string>;
  text: string;
}

async function readAnswer(response: Response): Promise<IdentityAnswer> {
  const text = await response.text();
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    headers[name] = value;
  });
  return { status: response.status, ok: response.ok, headers, text };
}

/** Calls the identity provider, without the interceptors of the service API. Rejects after `timeout` milliseconds. */
export const identityRequest = (url: string, options?: RequestInit, timeout = answerTimeout) =>
  fetchInTime(url, timeout, readAnswer, options);
