import { device } from './simulated-phone/device';
import type { Updates } from './types';

/** A browser always loads the newest build; the simulated phone may say otherwise. */
export const updates: Updates = {
  isEmbedded: true,
  channel: undefined,
  async check() {
    const { update } = device.get();
    if (update === 'failing') throw new Error('The update server does not answer');
    return update === 'waiting' ? { id: 'simulated-update' } : undefined;
  },
  fetch: async () => {},
  reload: async () => window.location.reload(),
};
