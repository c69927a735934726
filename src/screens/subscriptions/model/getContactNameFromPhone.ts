import {
  NORWAY_PREFIX,
  PREFIX_ABROAD_1,
  PREFIX_ABROAD_2,
  sanitizePhoneNumber,
  validEightDigitPhoneNumberNorway,
} from '@/core/format/phoneNumbers';
import { contacts } from '@/platform/contacts';

/** The ways in which a phone may have stored a number. */
function getNumberWithPossiblePrefixes(phone: string): string[] {
  const number = validEightDigitPhoneNumberNorway(sanitizePhoneNumber(phone));
  return number
    ? [number, PREFIX_ABROAD_1 + NORWAY_PREFIX + number, PREFIX_ABROAD_2 + NORWAY_PREFIX + number]
    : [];
}

/** What the phone's contacts call the owner of a number; nothing when they don't know it. */
export async function getContactNameFromPhone(phone: string): Promise<string | undefined> {
  const forms = getNumberWithPossiblePrefixes(phone);
  if (!forms.length) throw new Error('No valid prefixed phonenumbers found');
  const answers = await Promise.allSettled(forms.map((form) => contacts.findByPhoneNumber(form)));
  const found = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value.slice(0, 1) : []));
  const contact = found.at(-1);
  return [contact?.firstName, contact?.middleName, contact?.lastName].filter(Boolean).join(' ') || undefined;
}
