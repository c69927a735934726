import {
  isStringOnlyDigits,
  sanitizePhoneNumber,
  validEightDigitPhoneNumberNorway,
} from '@/core/format/phoneNumbers';

/** The eight digits of a typed Norwegian number, or the empty text. */
export function readPhoneNumber(text: string): string {
  const number = validEightDigitPhoneNumberNorway(sanitizePhoneNumber(text));
  return isStringOnlyDigits(number) ? number : '';
}
