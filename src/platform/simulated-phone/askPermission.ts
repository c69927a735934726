import type { PermissionStatus } from '../types';
import { type DeviceState, device } from './device';
import { openSystemDialog } from './systemDialog';
import { systemText } from './systemText';

type Kind = keyof DeviceState['permissions'];
const questions = {
  contacts: 'permissionContacts',
  location: 'permissionLocation',
  notifications: 'permissionNotifications',
} as const;

/** The system asks only once; after that the answer can only be changed in its settings. */
export function askPermission(kind: Kind): Promise<PermissionStatus> {
  const { permissions, permissionAnswer } = device.get();
  if (permissions[kind] !== 'undetermined') return Promise.resolve(permissions[kind]);
  return new Promise((resolve) => {
    const answer = (status: 'granted' | 'denied') => {
      device.set({ permissions: { [kind]: status } });
      resolve(status);
    };
    if (permissionAnswer !== 'ask') return answer(permissionAnswer);
    openSystemDialog({
      title: systemText(questions[kind]),
      buttons: [
        { text: systemText('deny'), style: 'cancel', onPress: () => answer('denied') },
        { text: systemText('allow'), onPress: () => answer('granted') },
      ],
    });
  });
}
