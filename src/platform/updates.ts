import * as ExpoUpdates from 'expo-updates';
import type { Updates } from './types';

export const updates: Updates = {
  isEmbedded: ExpoUpdates.isEmbeddedLaunch,
  channel: ExpoUpdates.channel ?? undefined,
  updateId: ExpoUpdates.updateId ?? undefined,
  check: async () => (await ExpoUpdates.checkForUpdateAsync()).isAvailable,
  async fetch() {
    await ExpoUpdates.fetchUpdateAsync();
  },
  reload: () => ExpoUpdates.reloadAsync(),
};
