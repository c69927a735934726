/** Bytes in a megabyte and a gigabyte as the app shows them. */
export const MB = 1_048_576;
export const GB = 1_073_741_824;
export type BytesUnit = typeof MB | typeof GB;

/** Digits with a fixed fraction; a value that rounds to nothing loses its minus sign. */
function toFixed(value: number, decimals: number): string {
  return value.toFixed(decimals).replace(/^-(?=[0.]+$)/, '');
}

/**
 * Money in the one form used in both languages: "1 234,50", "1 234,-", "1 234,- kr". Written by hand, since `Intl`
 * puts no-break blanks and another minus sign into Norwegian numbers. A service may write an amount as a text, "1234.5".
 */
export function formatPrice(
  amount: number | string,
  dropZeroDecimals = false,
  currency?: boolean | string,
): string {
  const value = typeof amount === 'string' ? Number(amount || Number.NaN) : amount;
  if (!Number.isFinite(value)) throw new TypeError(`not an amount: ${amount}`);
  let text = toFixed(value, 2).replace(/\B(?=(\d{3})+\.)/g, ' ');
  if (dropZeroDecimals) text = text.replace(/\.00$/, '');
  text = text.includes('.') ? text.replace('.', ',') : `${text},-`;
  if (!currency) return text;
  return `${text} ${currency === true ? 'kr' : currency}`;
}

/** Removes floating-point errors: 10000 - 9899.9 is 100.10000000000036. */
export const roundToOre = (amount: number): number => Math.round(amount * 100) / 100;

/** A price beside others: "1 234,-", "99,90". */
export const formatShortPrice = (amount: number): string => formatPrice(amount, true);

/** "1 234,- kr", "99,90 kr" */
export const formatKroner = (amount: number): string => formatPrice(amount, true, true);

/** An amount as on a bill: "1 234,00 kr". */
export const formatKronerAndOre = (amount: number): string => formatPrice(amount, false, true);

/** A whole number in the same form: "26 294". */
export const formatCount = (count: number): string => toFixed(count, 0).replace(/\B(?=(\d{3})+$)/g, ' ');

export function toFixedLocalized(value: number, decimals: number, keepTrailingZeros = false): string {
  const text = toFixed(value, decimals);
  return (keepTrailingZeros ? text : text.replace(/\.0*$|(\.\d*?)0+$/, '$1')).replace('.', ',');
}

export function selectBytesDisplayUnit(bytes: number): BytesUnit {
  return bytes < GB ? MB : GB;
}

function bytesDisplayUnitString(unit: number): 'MB' | 'GB' | undefined {
  if (unit === MB) return 'MB';
  return unit === GB ? 'GB' : undefined;
}

/** Whole megabytes (at least 1 when there is anything at all) or gigabytes with up to two decimals. */
export function formatBytesAutoDecimals(
  bytes: number,
  unit: BytesUnit,
  withUnit = true,
  keepTrailingZeros = false,
): string {
  const amount =
    unit === GB
      ? toFixedLocalized(bytes / GB, 2, keepTrailingZeros)
      : toFixedLocalized(bytes > 0 ? Math.max(1, bytes / MB) : 0, 0);
  return withUnit ? `${amount} ${bytesDisplayUnitString(unit)}` : amount;
}

export function formatToBytes(value: number, unitName: string): number {
  if (unitName === 'GB') return value * GB;
  return unitName === 'MB' ? value * MB : value;
}

const bytesOf: Partial<Record<string, number>> = { BYTE: 1, KB: 1024, MB, GB };

/** Data volumes in bytes; other units, such as minutes, stay as they are. */
export function normalizeUsageValue(value: number, unit: string): { value: number; unit: string } {
  const factor = Object.hasOwn(bytesOf, unit) ? bytesOf[unit] : undefined;
  return factor ? { value: value * factor, unit: 'BYTE' } : { value, unit };
}
