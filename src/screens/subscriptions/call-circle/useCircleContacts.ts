import { useState } from 'react';
import { captureException } from '@/core/captureException';
import { usePermissionsService } from '@/core/locator/ServiceLocatorContext';
import { useObservable } from '@/core/useObservable';
import { contacts } from '@/platform/contacts';

type Purpose = 'add' | 'showNames';

/** Names numbers and adds new ones from the phone's contacts, and tells for which of these the user refused access. */
export function useCircleContacts(onNumberChosen: (phoneNumber: string) => void) {
  const service = usePermissionsService();
  const status = useObservable(service.contactsPermissionStatus$);
  const isAllowed = status === 'granted';
  const [refused, setRefused] = useState<Record<Purpose, boolean>>({ add: false, showNames: false });
  const setRefusedFor = (purpose: Purpose, isRefused: boolean) =>
    setRefused((current) => ({ ...current, [purpose]: isRefused }));

  const ask = async (purpose: Purpose) => {
    setRefusedFor(purpose, false);
    const isGranted = (await service.requestContactsPermission()) === 'granted';
    setRefusedFor(purpose, !isGranted);
    return isGranted;
  };

  const add = async () => {
    if (!isAllowed && !(await ask('add'))) return;
    const contact = await contacts.pick();
    const [phoneNumber] = contact?.phoneNumbers ?? [];
    if (phoneNumber) onNumberChosen(phoneNumber);
  };

  return {
    isAllowed,
    // What was refused may be allowed in the system's settings later.
    isRefusedFor: (purpose: Purpose) => refused[purpose] && !isAllowed,
    addFromContacts: () => void add().catch(captureException),
    showNames: () => {
      if (status === 'denied') setRefusedFor('showNames', true);
      else void ask('showNames');
    },
  };
}
