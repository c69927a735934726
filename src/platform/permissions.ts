import { Linking } from 'react-native';
import type { PermissionStatus, Permissions } from './types';

interface Asking {
  get(): Promise<{ status: string }>;
  request(): Promise<{ status: string }>;
}

const modules: Record<'contacts' | 'location', () => Promise<Asking>> = {
  async contacts() {
    const contacts = await import('expo-contacts/legacy');
    return { get: contacts.getPermissionsAsync, request: contacts.requestPermissionsAsync };
  },
  async location() {
    const location = await import('expo-location');
    return {
      get: location.getForegroundPermissionsAsync,
      request: location.requestForegroundPermissionsAsync,
    };
  },
};

const toStatus = ({ status }: { status: string }): PermissionStatus =>
  status === 'granted' || status === 'denied' ? status : 'undetermined';

export const permissions: Permissions = {
  get: async (kind) => toStatus(await (await modules[kind]()).get()),
  request: async (kind) => toStatus(await (await modules[kind]()).request()),
  openSettings() {
    Linking.openSettings().catch((error) => console.warn('The system settings did not open:', error));
  },
};
