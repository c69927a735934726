import { NativeModulesProxy } from 'expo-modules-core';
import { NativeModules } from 'react-native';
import { browserModule } from './browser';
import { notificationModules } from './notifications';
import { plainStoreModule, secureStoreModule } from './stores';

/** Whom the user picks, with the numbers that all apps have saved. */
export const pickedContact = { name: 'Kari Nordmann', phoneNumbers: [{ number: '900 00 001' }] };

/** What a phone's native modules do, in memory. The packages above them run as they are, with their rules and errors. */
const expoModules = {
  ...notificationModules,
  ExpoContacts: {
    getPermissionsAsync: async () => ({ status: 'undetermined' }),
    requestPermissionsAsync: async () => ({ status: 'undetermined' }),
    presentContactPickerAsync: async () => pickedContact,
  },
  ExpoSecureStore: secureStoreModule,
  ExpoVideo: {
    VideoPlayer: class extends globalThis.expo.SharedObject {
      play() {}
      pause() {}
      replace() {}
      async replaceAsync() {}
    },
  },
  ExpoWebBrowser: browserModule,
};
Object.assign(globalThis.expo.modules, expoModules);

/** What the user does with the system's dialog for dates and times. */
export const datePicker = {
  answer: async (_: object): Promise<object> => ({ action: 'dismissedAction' }),
};

const cellular = {
  type: 'cellular',
  isConnected: true,
  isInternetReachable: true,
  details: { isConnectionExpensive: true, cellularGeneration: '4g' },
};
const picker = { open: (options: object) => datePicker.answer(options), dismiss: async () => true };
const otherModules = {
  RNCAsyncStorage: plainStoreModule,
  RNCDatePicker: picker,
  RNCTimePicker: picker,
  RNCMaterialDatePicker: picker,
  RNCMaterialTimePicker: picker,
  RNCNetInfo: {
    configure() {},
    addListener() {},
    removeListeners() {},
    getCurrentState: async () => cellular,
  },
};
// Not by assignment: some of these properties exist already, and are read-only.
Object.defineProperties(NativeModules, Object.getOwnPropertyDescriptors(otherModules));
// Else the packages believe that they run in Expo's own app, and refuse push messages.
delete NativeModulesProxy.ExpoGo;
Object.defineProperty(NativeModules, 'ExpoGo', { value: undefined });
