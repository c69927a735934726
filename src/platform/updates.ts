import * as ExpoUpdates from 'expo-updates';
import type { Updates } from './types';

export const updates: Updates = {
  isEmbedded: ExpoUpdates.isEmbeddedLaunch,
  channel: ExpoUpdates.channel ?? undefined,
  async check() {
    const { isAvailable, manifest } = await ExpoUpdates.checkForUpdateAsync();
    return isAvailable ? { id: manifest && 'id' in manifest ? manifest.id : '' } : undefined;
  },
  async fetch() {
    await ExpoUpdates.fetchUpdateAsync();
  },
  reload: () => ExpoUpdates.reloadAsync(),
};
