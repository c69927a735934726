import type { NamePageLanguage } from './types';

/** A phone's screen reader goes by the system's language. */
export const namePageLanguage: NamePageLanguage = () => {};
