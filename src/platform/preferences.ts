import * as SecureStore from 'expo-secure-store';
import { protectedTexts } from './protectedTexts';
import type { NativePreferencesModule } from './types';

// A push message may start the app while the phone is locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const nativePreferencesModule: NativePreferencesModule = protectedTexts({
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, text) => SecureStore.setItemAsync(key, text, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
});
