import type { Updates } from './types';

/** A browser always loads the newest build. */
export const updates: Updates = {
  isEmbedded: true,
  channel: undefined,
  updateId: undefined,
  check: async () => false,
  fetch: async () => {},
  reload: async () => window.location.reload(),
};
