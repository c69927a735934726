export const PHONE_NUMBER_REGULAR_LENGTH = 8;
export const NORWAY_PREFIX = '47';
export const PREFIX_ABROAD_1 = '+';
export const PREFIX_ABROAD_2 = '00';

/** A subscription as service paths name it. */
export function getPrefixForMsisdn(msisdn: string): string {
  return `tel:${msisdn}`;
}

/** With country code. An eight-digit number may itself begin with 47 and still needs it. */
export function getMsisdn(number: string): string;
export function getMsisdn(number: string | null | undefined): string | undefined;
export function getMsisdn(number: string | null | undefined): string | undefined {
  if (!number) return undefined;
  const isComplete = number.startsWith(NORWAY_PREFIX) && number.length > PHONE_NUMBER_REGULAR_LENGTH;
  return isComplete ? number : NORWAY_PREFIX + number;
}

export function removePrefixesIfNeeded(number: string): string {
  const isRegular = number.length === PHONE_NUMBER_REGULAR_LENGTH;
  if (!isRegular && number.startsWith(NORWAY_PREFIX)) return number.slice(2);
  if (number.startsWith(PREFIX_ABROAD_1 + NORWAY_PREFIX)) return number.slice(3);
  if (!isRegular && number.startsWith(PREFIX_ABROAD_2 + NORWAY_PREFIX)) return number.slice(4);
  return number;
}

/**
 * Services, links, the cart and people write a number with or without its country code. A missing number never equals
 * another one.
 */
export const isSameNumber = (a: string | undefined, b: string | undefined): boolean =>
  a !== undefined && b !== undefined && removePrefixesIfNeeded(a) === removePrefixesIfNeeded(b);

/** The eight digits of a Norwegian number, or the empty text. */
export function validEightDigitPhoneNumberNorway(number: string | null | undefined): string {
  const digits = removePrefixesIfNeeded(number ?? '');
  return digits.length === PHONE_NUMBER_REGULAR_LENGTH ? digits : '';
}

/** The eight digits of a typed Norwegian number, however it is spaced, or the empty text. */
export function readPhoneNumber(text: string): string {
  const number = validEightDigitPhoneNumberNorway(sanitizePhoneNumber(text));
  return isStringOnlyDigits(number) ? number : '';
}

/** Regular numbers and twelve-digit ones (machines and data cards), or the empty text. */
export function msisdnWithPrefix(number: string | null | undefined): string {
  const digits = removePrefixesIfNeeded(number ?? '');
  return digits.length === PHONE_NUMBER_REGULAR_LENGTH || digits.length === 12 ? NORWAY_PREFIX + digits : '';
}

/** "123 45 678" for Norwegian numbers, "+46…" for foreign ones. */
export function formatMsisdn(number: string): string {
  let digits = number.replace(/\D/g, '') || number;
  if ((digits.length === 10 || digits.length === 14) && digits.startsWith(NORWAY_PREFIX))
    digits = digits.slice(2);
  if (digits.length === PHONE_NUMBER_REGULAR_LENGTH)
    return `${digits.slice(0, 3)} ${digits.slice(3, 5)} ${digits.slice(5)}`;
  return digits.startsWith(PREFIX_ABROAD_2) ? PREFIX_ABROAD_1 + digits.slice(2) : digits;
}

/** Service numbers as help cards show them. */
export function formatDisplayPhoneNumber(number: string): string {
  const hasCountryCode = number.startsWith(PREFIX_ABROAD_1) && number.length !== PHONE_NUMBER_REGULAR_LENGTH;
  return (number.match(hasCountryCode ? /.{1,3}/gs : /.{1,2}/gs) ?? []).join(' ');
}

export function sanitizePhoneNumber(text: string): string {
  return text.replace(/[^0-9+|]/g, '');
}

export function removeSpacesFromStr(text: string): string {
  return text.replaceAll(' ', '');
}

export function isStringOnlyDigits(text: string): boolean {
  return /^[0-9]+$/.test(text);
}
