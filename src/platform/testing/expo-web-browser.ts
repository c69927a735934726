/** The person in the browser: logs in at the provider's page, and comes back with its redirect. */
export async function openAuthSessionAsync(url: string) {
  const body = new URLSearchParams({ person: 'nora' });
  const answer = await fetch(url, { method: 'POST', body, redirect: 'manual' });
  return { type: 'success', url: answer.headers.get('location') };
}
