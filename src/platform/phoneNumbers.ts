import type { DeviceContact } from './types';

const plain = (phoneNumber: string) => phoneNumber.replace(/[^\d+]/g, '');

export const withPhoneNumber = (contacts: DeviceContact[], phoneNumber: string) => {
  const wanted = plain(phoneNumber);
  return contacts.filter(({ phoneNumbers }) => phoneNumbers.some((number) => plain(number) === wanted));
};

const ownDigits = (phoneNumber: string) => plain(phoneNumber).slice(-8);

/** Apps for messages save the numbers of a contact once more, with "+47" before them. */
export const withoutRepeats = (phoneNumbers: string[]) =>
  phoneNumbers.filter(
    (number, index) => phoneNumbers.findIndex((other) => ownDigits(other) === ownDigits(number)) === index,
  );
