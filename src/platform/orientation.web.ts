import type { Orientation } from './types';

/** A browser turns when its window does; it can't be held. */
export const orientation: Orientation = {
  lockPortrait: async () => {},
  unlock: async () => {},
  subscribe(listener) {
    const query = window.matchMedia('(orientation: portrait)');
    const report = () => listener();
    query.addEventListener('change', report);
    return () => query.removeEventListener('change', report);
  },
};
