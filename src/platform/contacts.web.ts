import { withPhoneNumber } from './phoneNumbers';
import { device } from './simulated-phone/device';
import { openSystemDialog } from './simulated-phone/systemDialog';
import { systemText } from './simulated-phone/systemText';
import type { Contacts } from './types';

async function getAll() {
  const { permissions, contacts } = device.get();
  if (permissions.contacts !== 'granted') throw new Error('The app may not read the contacts');
  return contacts;
}

export const contacts: Contacts = {
  findByPhoneNumber: async (phoneNumber) => withPhoneNumber(await getAll(), phoneNumber),
  pick: () =>
    new Promise((resolve) => {
      const choices = device.get().contacts.flatMap((contact) =>
        (contact.phoneNumbers.length ? contact.phoneNumbers : ['']).map((phoneNumber) => ({
          text: `${contact.name} ${phoneNumber}`.trim(),
          onPress: () =>
            resolve({
              ...contact,
              phoneNumbers: [
                phoneNumber,
                ...contact.phoneNumbers.filter((other) => other !== phoneNumber),
              ].filter(Boolean),
            }),
        })),
      );
      const close = () => resolve(undefined);
      openSystemDialog({
        title: systemText('pickContact'),
        buttons: [...choices, { text: systemText('cancel'), style: 'cancel', onPress: close }],
        cancelable: true,
        onDismiss: close,
      });
    }),
};
