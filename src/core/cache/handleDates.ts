/** A whole ISO-8601 date or date-time. A text that merely contains a date, such as a product name, stays a text. */
const isoDateFormat =
  /^(\d{4})-([01]\d)-([0-3]\d)(?:T[0-2]\d:[0-5]\d(?::[0-5]\d(?:\.\d+)?)?(?:Z|[+-][0-2]\d:?[0-5]\d)?)?$/;

/** The date a text stands for, or nothing when it isn't one. */
export function parseIsoDate(text: string): Date | undefined {
  // A quick check that rules out most texts: a date has a "-" as its fifth character.
  if (text[4] !== '-') return undefined;
  const [, year, month, day] = isoDateFormat.exec(text) ?? [];
  if (!year) return undefined;
  // Engines roll 30 February over to March instead of refusing it.
  if (new Date(Date.UTC(Number(year), Number(month) - 1, Number(day))).getUTCDate() !== Number(day))
    return undefined;
  // The language leaves it to the engine whether a zone without its colon is read.
  const date = new Date(text.replace(/([+-]\d\d)(\d\d)$/, '$1:$2'));
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** Turns the date texts inside an object or a list into dates, in place. */
export function handleDates<T>(value: T): T {
  if (typeof value !== 'object' || value === null || value instanceof Date || ArrayBuffer.isView(value))
    return value;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    const inner = record[key];
    if (typeof inner === 'string') record[key] = parseIsoDate(inner) ?? inner;
    else handleDates(inner);
  }
  return value;
}
