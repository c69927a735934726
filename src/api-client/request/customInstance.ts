import axios, { type AxiosRequestConfig } from 'axios';
import { millisecondsInMinute } from 'date-fns/constants';
import { dropNull } from './dropNull';

/** Further request settings of a caller; each replaces the operation's own setting whole, `headers` too. */
export type RequestOptions = AxiosRequestConfig;

/** A call without an answer ends after this time, so that the customer can try again. */
const timeout = millisecondsInMinute;

/** Sends one service call through the app-wide HTTP client, whose interceptors add host, token and language. */
export async function customInstance<Answer>(
  config: AxiosRequestConfig,
  options?: RequestOptions | null,
): Promise<Answer> {
  const response = await axios.request<Answer>({ timeout, ...config, ...options });
  return dropNull(response.data);
}
