/** A file isn't one: on a phone it is an object of a class, which the copy would lose. */
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** An answer whose records lack the members that were `null`: many services write it for what is missing. */
export function dropNull<T>(value: T): T {
  if (Array.isArray(value)) return value.map(dropNull) as T;
  // Registers fill an empty field with blanks.
  if (typeof value === 'string') return (value.trim() && value) as T;
  if (!isRecord(value)) return value;
  const members = Object.entries(value).filter(([, member]) => member !== null);
  return Object.fromEntries(members.map(([name, member]) => [name, dropNull(member)])) as T;
}
