import type { Contact } from 'expo-contacts/legacy';
import { showDialog } from './dialog';
import { withoutRepeats, withPhoneNumber } from './phoneNumbers';
import type { Contacts, DeviceContact } from './types';

const texts = (values: (string | undefined)[] | undefined) =>
  (values ?? []).filter((value): value is string => Boolean(value));

const toContact = (contact: Contact): DeviceContact => ({
  name: contact.name,
  firstName: contact.firstName,
  middleName: contact.middleName,
  lastName: contact.lastName,
  phoneNumbers: texts(contact.phoneNumbers?.map(({ number }) => number)),
});

async function getAll() {
  const { Fields, getContactsAsync } = await import('expo-contacts/legacy');
  const fields = [Fields.FirstName, Fields.MiddleName, Fields.LastName, Fields.PhoneNumbers];
  return (await getContactsAsync({ fields })).data.map(toContact);
}

/** A list looks up many numbers at once: they share one reading. */
let shared: Promise<DeviceContact[]> | undefined;
function getShared() {
  if (!shared) {
    shared = getAll();
    setTimeout(() => {
      shared = undefined;
    }, 5000);
  }
  return shared;
}

/** The phone's picker knows only whole contacts. Its dialogs hold three buttons at most. */
async function pickNumber(contact: DeviceContact): Promise<DeviceContact | undefined> {
  const { name } = contact;
  const phoneNumbers = withoutRepeats(contact.phoneNumbers);
  if (phoneNumbers.length < 2) return contact;
  return new Promise((resolve) => {
    const buttons = phoneNumbers.slice(0, 3).map((text) => ({
      text,
      onPress: () =>
        resolve({ ...contact, phoneNumbers: [text, ...phoneNumbers.filter((other) => other !== text)] }),
    }));
    showDialog(name ?? '', undefined, buttons, { cancelable: true, onDismiss: () => resolve(undefined) });
  });
}

export const contacts: Contacts = {
  findByPhoneNumber: async (phoneNumber) => withPhoneNumber(await getShared(), phoneNumber),
  async pick() {
    const { presentContactPickerAsync } = await import('expo-contacts/legacy');
    const picked = await presentContactPickerAsync();
    return picked ? pickNumber(toContact(picked)) : undefined;
  },
};
