export type PathValue = string | number;

const placeholder = /\{(\w+)\}/g;

export const pathNames = (path: string): string[] =>
  [...path.matchAll(placeholder)].map(([, name]) => name ?? '');

/**
 * One value as one path segment. Ids come from links that anyone can send, so a value must never reach
 * another operation; ":" stays, since subscriptions are addressed as "tel:" and their number.
 */
export function encodeSegment(value: unknown): string {
  const text = String(value);
  if (text === '.' || text === '..') throw new RangeError(`not a path value: "${text}"`);
  return encodeURIComponent(text).replaceAll('%3A', ':');
}

export function fillPath(
  path: string,
  values: readonly unknown[],
  write: (value: unknown) => string,
): string {
  let position = 0;
  return path.replace(placeholder, () => write(values[position++]));
}
