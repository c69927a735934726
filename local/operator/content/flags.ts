import * as flags from 'country-flag-icons/string/3x2';

/** A country's flag as SVG, by its code of two letters. */
export const findFlag = (code: string): string | undefined => (flags as Record<string, string>)[code];
