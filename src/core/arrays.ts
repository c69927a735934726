/** Groups in the order of their first element; keys that are whole numbers come first, in ascending order. */
export function groupArray<T>(
  items: readonly T[],
  getKey: (item: T) => string | number,
): Record<string, T[]> {
  // Without a prototype, so that a key such as "constructor" is one like any other.
  const groups: Record<string, T[]> = Object.create(null);
  for (const item of items) {
    const key = String(getKey(item));
    groups[key] ??= [];
    groups[key].push(item);
  }
  return groups;
}

export function withoutTheBools<T>(items: readonly T[]): Exclude<T, boolean>[] {
  return items.filter((item): item is Exclude<T, boolean> => typeof item !== 'boolean');
}

export function withoutTheUndefined<T>(items: readonly T[] | null | undefined): NonNullable<T>[] {
  return (items ?? []).filter((item): item is NonNullable<T> => item !== undefined && item !== null);
}

/** Sorts in place: elements that meet `isFirst` lead in their present order, `compare` orders the others. */
export function sortByCriteria<T>(
  items: T[],
  isFirst: (item: T) => boolean,
  compare: (a: T, b: T) => number = () => 0,
): T[] {
  return items.sort((a, b) => {
    const aFirst = isFirst(a);
    const bFirst = isFirst(b);
    if (aFirst || bFirst) return Number(bFirst) - Number(aFirst);
    return compare(a, b);
  });
}

/** For `sort`. Elements without a sort order count as 0. */
export const bySortOrder = (a: { sortOrder?: number }, b: { sortOrder?: number }): number =>
  (a.sortOrder ?? 0) - (b.sortOrder ?? 0);

/** Keeps the first element of each key. */
export function withoutDuplicates<T>(items: readonly T[], getKey: (item: T) => unknown): T[] {
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const key = getKey(item);
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

/** Takes the element out of the list, or adds it at the end. */
export const toggleElement = <T>(items: readonly T[], element: T): T[] =>
  items.includes(element) ? items.filter((item) => item !== element) : [...items, element];

export function shuffleArray<T>(items: readonly T[]): T[] {
  const shuffled = [...items];
  for (let position = shuffled.length - 1; position > 0; position--) {
    const other = Math.floor(Math.random() * (position + 1));
    [shuffled[position], shuffled[other]] = [shuffled[other] as T, shuffled[position] as T];
  }
  return shuffled;
}

/** Consecutive pairs; an odd last element stands alone. */
export function pairArray<T>(items: readonly T[]): T[][] {
  const pairs: T[][] = [];
  for (let start = 0; start < items.length; start += 2) pairs.push(items.slice(start, start + 2));
  return pairs;
}
