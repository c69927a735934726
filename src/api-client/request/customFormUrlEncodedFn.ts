/**
 * The text of a form body: names as they are, in descending order. The services get every member, one without a value as
 * "undefined": leave out what isn't to be sent.
 */
export function customFormUrlEncodedFn(data?: object | null): string {
  try {
    return Object.entries(data || {})
      .sort(([a], [b]) => b.localeCompare(a))
      .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
      .join('&');
  } catch (error) {
    const cause = error instanceof Error ? error.message : String(error);
    throw new Error(`error encoding url-encoded body: ${cause}`, { cause: error });
  }
}
