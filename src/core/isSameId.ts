/** One service gives an identifier as a number where another gives it as a text. Two missing ones aren't the same. */
export const isSameId = (
  one: string | number | null | undefined,
  other: string | number | null | undefined,
): boolean => one != null && other != null && String(one) === String(other);
