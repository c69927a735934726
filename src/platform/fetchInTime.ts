/** Fetches an address and reads its answer. Rejects when both together take longer than `timeout` milliseconds. */
export async function fetchInTime<Answer>(
  address: string,
  timeout: number,
  read: (response: Response) => Promise<Answer>,
  options?: RequestInit,
): Promise<Answer> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    // Else a browser may go on with an old file for days: a feature that the operator has switched off would stay on.
    return await read(await fetch(address, { cache: 'no-cache', ...options, signal: abort.signal }));
  } finally {
    clearTimeout(timer);
  }
}
