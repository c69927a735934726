import type { SetPageLanguage } from './types';

/** A phone's screen reader goes by the system's language. */
export const setPageLanguage: SetPageLanguage = () => {};
