/** Milliseconds that a user waits for the identity provider. */
export const identityTimeout = 10_000;

export interface IdentityAnswer {
  status: number;
  ok: boolean;
  headers: Record<string, string>;
  text: string;
}

/** Calls the identity provider, without the interceptors of the service API. Rejects after `timeout` milliseconds. */
export async function identityRequest(
  url: string,
  options: RequestInit = {},
  timeout = identityTimeout,
): Promise<IdentityAnswer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(url, { ...options, signal: controller.signal });
    const text = await response.text();
    const headers: Record<string, string> = {};
    response.headers.forEach((value, name) => {
      headers[name] = value;
    });
    return { status: response.status, ok: response.ok, headers, text };
  } finally {
    clearTimeout(timer);
  }
}
