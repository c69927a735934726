import axios, { type AxiosRequestConfig } from 'axios';

/** Further request settings of a caller; each replaces the operation's own setting whole, `headers` too. */
export type RequestOptions = AxiosRequestConfig;

/** Sends one service call through the app-wide HTTP client, whose interceptors add host, token and language. */
export async function customInstance<Answer>(
  config: AxiosRequestConfig,
  options?: RequestOptions | null,
): Promise<Answer> {
  const response = await axios.request<Answer>({ ...config, ...options });
  return response.data;
}
