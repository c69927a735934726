import type { DeviceContact } from './types';

const plain = (phoneNumber: string) => phoneNumber.replace(/[^\d+]/g, '');

export const withPhoneNumber = (contacts: DeviceContact[], phoneNumber: string) => {
  const wanted = plain(phoneNumber);
  return contacts.filter(({ phoneNumbers }) => phoneNumbers.some((number) => plain(number) === wanted));
};
