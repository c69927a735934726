import { isEqual } from './isEqual';

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);

/**
 * Applies the change from `before` to `after` to the value `theirs`. Lists change by entry, records by field, and
 * everything else as a whole.
 */
export function repeatChange(before: unknown, after: unknown, theirs: unknown): unknown {
  if (Array.isArray(after) && Array.isArray(theirs)) {
    const former = Array.isArray(before) ? before : [];
    const isIn = (list: unknown[], entry: unknown) => list.some((other) => isEqual(other, entry));
    const added = after.filter((entry) => !isIn(former, entry));
    const removed = former.filter((entry) => !isIn(after, entry));
    return [...added, ...theirs.filter((entry) => !isIn([...added, ...removed], entry))];
  }
  if (isRecord(after) && isRecord(theirs)) {
    const former = isRecord(before) ? before : {};
    const changed = Object.keys({ ...former, ...after }).filter((key) => !isEqual(former[key], after[key]));
    const merged = { ...theirs, ...Object.fromEntries(changed.map((key) => [key, after[key]])) };
    // A removed field left as undefined would make the whole record invalid.
    return Object.fromEntries(Object.entries(merged).filter(([, value]) => value !== undefined));
  }
  return isEqual(before, after) ? theirs : after;
}
