/** The text of a form body: names as they are, in descending order; every member is sent, also one without value. */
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
