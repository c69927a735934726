/**
 * In characters. Android's key-value store can't read back more than 2 MB, and a browser's holds 5 MB with the login and the
 * cart in it.
 */
export const largestStoredText = 1_800_000;
