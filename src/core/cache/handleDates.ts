/** A whole ISO-8601 date or date-time. A text that merely contains a date, such as a product name, stays a text. */
const isoDateFormat =
  /^(\d{4}-[01]\d-[0-3]\d)(?:T[0-2]\d:[0-5]\d(?::[0-5]\d(?:\.\d+)?)?(?:Z|[+-][0-2]\d:?[0-5]\d)?)?$/;

/** A date without a time, also as `makeDay` writes it. */
const dayFormat = /^[\d-]+(?:T00:00:00\.000Z)?$/;

/**
 * Midnight in the time zone of the device, so that it is the same day west of Greenwich too. In requests and the saved
 * cache it is midnight in UTC, which no time zone turns into another day.
 */
function makeDay(inUtc: Date): Date {
  const day = new Date(inUtc.getUTCFullYear(), inUtc.getUTCMonth(), inUtc.getUTCDate());
  return Object.assign(day, { toJSON: () => inUtc.toISOString() });
}

/** The date a text stands for, or nothing when it isn't one. */
export function parseIsoDate(text: string): Date | undefined {
  // A quick check that rules out most texts: a date has a "-" as its fifth character.
  if (text[4] !== '-') return undefined;
  const [, day] = isoDateFormat.exec(text) ?? [];
  if (!day) return undefined;
  // The language leaves it to the engine whether a zone without its colon is read.
  const date = new Date(text.replace(/([+-]\d\d)(\d\d)$/, '$1:$2'));
  // Engines roll 30 February over to March instead of refusing it.
  const isReal = new Date(day).toJSON()?.startsWith(day);
  if (!isReal || Number.isNaN(date.getTime())) return undefined;
  return dayFormat.test(text) ? makeDay(date) : date;
}

/** Customers and editors write these themselves: a SIM card may be called "2026-12-24". */
const isFreeText = (key: string) => /(name|text|title|heading|header|description|body|value)$/i.test(key);

/** Turns the date texts inside an object or a list into dates, in place. */
export function handleDates<T>(value: T): T {
  if (typeof value !== 'object' || value === null || value instanceof Date || ArrayBuffer.isView(value))
    return value;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    const inner = record[key];
    if (typeof inner !== 'string') handleDates(inner);
    else if (!isFreeText(key)) record[key] = parseIsoDate(inner) ?? inner;
  }
  return value;
}
